/** The colours of text and ground that stay although they have less than 4.5 to 1. Keep this list short. */
const KEPT_PAIRS = [
  // The calendar page is turquoise and light blue by design: its band, today, and the chosen days.
  "#ffffff on #59bfc6",
  "bold #2eafe6 on #ffffff",
  "bold #ffffff on #2eafe6",
];

/** Kept only for the main bar button, by which the brand is known. Other white text stands on `greenGround`. */
const MAIN_BUTTON = "#ffffff on #2b9a4e";

export function isKeptPair(pair: string, { bold, onBar }: { bold: boolean; onBar: boolean }) {
  if (pair === MAIN_BUTTON) return bold && onBar;
  return KEPT_PAIRS.includes(pair) || (bold && KEPT_PAIRS.includes(`bold ${pair}`));
}
