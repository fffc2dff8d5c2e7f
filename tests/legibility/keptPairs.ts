/** The colours of text and ground that stay although they have less than 4.5 to 1. Keep this list short. */
const KEPT_PAIRS = [
  // The main button: bold white on the brand green is how the app is recognised.
  "#ffffff on #2b9a4e",
];

export const isKeptPair = (text: string, ground: string) => KEPT_PAIRS.includes(`${text} on ${ground}`);
