import { textSize } from "@/common/layout";
import { parseTime } from "@/common/utils/dates";
import type { TextShape } from "./shapes";
import type { CategoryAxis } from "./spec";

const LABEL_SIZE = textSize.caption;
/** The height of a line of labels. */
export const LABEL_LINE = LABEL_SIZE + 4;
/** Between a label and what it names. */
export const LABEL_GAP = 6;
export const BETWEEN_LABELS = 4;

const NARROW = " .,:-/";

/** An estimate that is good enough for margins: Chinese letters are square, most others a little over half as wide. */
export function textWidth(text: string): number {
  const widthOf = (letter: string) => {
    if (letter > "\u2000" || letter === "%") return 1;
    return NARROW.includes(letter) ? 0.33 : 0.57;
  };
  return [...text].reduce((width, letter) => width + widthOf(letter), 0) * LABEL_SIZE;
}

export const widestOf = (texts: readonly string[]) => Math.max(0, ...texts.map(textWidth));

/** The text, or as much of it as fits the room with "…". */
export function shortened(text: string, room: number): string {
  if (textWidth(text) <= room + 0.5) return text;
  const letters = [...text];
  while (letters.length > 1 && textWidth(`${letters.join("")}…`) > room) letters.pop();
  return `${letters.join("")}…`;
}

/** The text on one line or, if it needs them, on two; only what overflows the second is cut. */
function wrapped(text: string, room: number): string[] {
  const first = [...text];
  const rest: string[] = [];
  while (first.length > 1 && textWidth(first.join("")) > room + 0.5) rest.unshift(...first.splice(-1));
  // A letter alone on its line would look lost: "石家 庄市", not "石家庄 市".
  if (rest.length === 1 && first.length > 2) rest.unshift(...first.splice(-1));
  return rest.length > 0 ? [first.join(""), shortened(rest.join(""), room)] : [text];
}

export const label = (text: string, look: Omit<TextShape, "kind" | "text" | "size">): TextShape => ({
  kind: "text",
  text,
  size: LABEL_SIZE,
  ...look,
});

const written = (category: string | number = "", format = "{m}-{d}") =>
  typeof category === "number" ? (parseTime(new Date(category), format) ?? "") : (category ?? "");

/** A category in full, for the tooltip and for screen readers. */
export const categoryText = ({ at, format, tipFormat }: CategoryAxis, index: number) =>
  written(at[index], tipFormat ?? format);

/** A category as its axis shows it. */
export function categoryLabel({ at, format, cut }: CategoryAxis, index: number): string {
  const letters = [...written(at[index], format)];
  return cut && letters.length > cut ? `${letters.slice(0, cut).join("")}...` : letters.join("");
}

/** The lines of a category's label. Only an axis that names all its categories fits them into their columns. */
export function categoryLines(axis: CategoryAxis, index: number, column: number): string[] {
  const text = categoryLabel(axis, index);
  return axis.labels === "all" ? wrapped(text, column - BETWEEN_LABELS) : [text];
}

/** Moves things in a row, given in order by their middles, until none overlaps another or leaves the room. */
export function keptApart<Thing extends { at: number; size: number }>(things: readonly Thing[], room: number): Thing[] {
  const moved = things.map((thing) => ({ ...thing }));
  let edge = 0;
  for (const thing of moved) {
    thing.at = Math.max(thing.at, edge + thing.size / 2);
    edge = thing.at + thing.size / 2;
  }
  edge = room;
  for (const thing of [...moved].reverse()) {
    thing.at = Math.min(thing.at, edge - thing.size / 2);
    edge = thing.at - thing.size / 2;
  }
  return moved;
}
