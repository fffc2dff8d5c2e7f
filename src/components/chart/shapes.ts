// What a drawing is made of. Plain records, so that drawings are laid out and tested without React.

export type Point = readonly [x: number, y: number];

export interface Size {
  width: number;
  height: number;
}

interface PathShape {
  kind: "path";
  d: string;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
  fill?: string;
  fillOpacity?: number;
}

interface TextShape {
  kind: "text";
  text: string;
  x: number;
  /** The middle of the line. */
  y: number;
  size: number;
  color: string;
  anchor: "middle" | "end";
  bold?: boolean;
}

export type Shape = PathShape | TextShape;

const short = (value: number) => Math.round(value * 10) / 10;

/** A path through the points. */
export const linePath = (points: readonly Point[]) =>
  points.map(([x, y], index) => `${index ? "L" : "M"}${short(x)} ${short(y)}`).join("");

/** One path with a circle around each point, in two halves: a single arc cannot make a whole turn. */
export function dotsPath(points: readonly Point[], radius: number): string {
  const half = (width: number) => `a${radius} ${radius} 0 1 0 ${width} 0`;
  return points.map(([x, y]) => `M${short(x - radius)} ${short(y)}${half(2 * radius)}${half(-2 * radius)}`).join("");
}

/** An upright bar from the height `foot` to the point, where its corners are round. */
export function barPath([x, end]: Point, foot: number, width: number): string {
  const radius = Math.min(width / 5, Math.abs(foot - end));
  const shoulder = short(end + Math.sign(foot - end) * radius);
  const [left, right, top] = [short(x - width / 2), short(x + width / 2), short(end)];
  const cap = `Q${left} ${top} ${short(left + radius)} ${top}H${short(right - radius)}Q${right} ${top} ${right} ${shoulder}`;
  return `M${left} ${short(foot)}V${shoulder}${cap}V${short(foot)}Z`;
}

/** An estimate that is good enough for margins: Chinese letters are square, others a little over half as wide. */
export const textWidth = (text: string, size: number) =>
  [...text].reduce((width, letter) => width + (letter > "\u2e7f" ? 1 : 0.57), 0) * size;
