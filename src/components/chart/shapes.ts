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

/** An estimate that is good enough for margins: Chinese letters are square, others a little over half as wide. */
export const textWidth = (text: string, size: number) =>
  [...text].reduce((width, letter) => width + (letter > "\u2e7f" ? 1 : 0.57), 0) * size;
