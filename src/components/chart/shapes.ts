// What a drawing is made of. Plain records, so that drawings are laid out and tested without React.

export type Point = readonly [x: number, y: number];

export interface Size {
  width: number;
  height: number;
}

/** Runs down from the height `top` to `bottom`. One that spans a shape's own box would vanish on a level line. */
export interface Gradient {
  top: number;
  bottom: number;
  stops: readonly { at: number; color: string; opacity?: number }[];
}

export type Paint = string | Gradient;

interface PathShape {
  kind: "path";
  d: string;
  stroke?: Paint;
  strokeWidth?: number;
  strokeDasharray?: string;
  fill?: Paint;
  fillOpacity?: number;
}

export interface TextShape {
  kind: "text";
  text: string;
  x: number;
  /** The middle of the line. */
  y: number;
  size: number;
  color: string;
  anchor: "start" | "middle" | "end";
  bold?: boolean;
}

export type Shape = PathShape | TextShape;

const short = (value: number) => Math.round(value * 10) / 10;
const pair = ([x, y]: Point) => `${short(x)} ${short(y)}`;

/** A path through the points. */
export const linePath = (points: readonly Point[]) =>
  points.map((point, index) => `${index ? "L" : "M"}${pair(point)}`).join("");

/** One path with a circle around each point, in two halves: a single arc cannot make a whole turn. */
export function dotsPath(points: readonly Point[], radius: number): string {
  const half = (width: number) => `a${radius} ${radius} 0 1 0 ${width} 0`;
  return points.map(([x, y]) => `M${short(x - radius)} ${short(y)}${half(2 * radius)}${half(-2 * radius)}`).join("");
}

/** A curve through the points, from left to right, that never swings past them. */
export function smoothPath(points: readonly Point[]): string {
  const slope = (a?: Point, b?: Point) => (a && b ? (b[1] - a[1]) / (b[0] - a[0]) : 0);
  const leanAt = (index: number) => {
    const [before, after] = [slope(points[index - 1], points[index]), slope(points[index], points[index + 1])];
    return before * after > 0 ? (2 * before * after) / (before + after) : 0;
  };
  const pieces = points.map(([x, y], index) => {
    const before = points[index - 1];
    if (!before) return `M${pair([x, y])}`;
    const third = (x - before[0]) / 3;
    const leave = pair([before[0] + third, before[1] + leanAt(index - 1) * third]);
    return `C${leave} ${pair([x - third, y - leanAt(index) * third])} ${pair([x, y])}`;
  });
  return pieces.join("");
}

/** The box between two opposite corners. */
export function boxPath([x1, y1]: Point, [x2, y2]: Point, round = 0): string {
  const [width, height] = [short(Math.abs(x2 - x1)), short(Math.abs(y2 - y1))];
  const r = short(Math.min(round, width / 2, height / 2));
  const [across, down] = [short(width - 2 * r), short(height - 2 * r)];
  const corner = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x} ${y}`;
  const start = pair([Math.min(x1, x2) + r, Math.min(y1, y2)]);
  return `M${start}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}Z`;
}

/** The point so far from a centre, at an angle that runs clockwise from the top. */
export const around = ([x, y]: Point, angle: number, distance: number): Point => [
  x + Math.sin(angle) * distance,
  y - Math.cos(angle) * distance,
];

/** A piece of a ring, its arcs in quarters so that it may be the whole ring. */
export function sectorPath(centre: Point, [from, to]: Point, [inner, outer]: Point): string {
  const angles = [0, 1, 2, 3, 4].map((quarter) => from + ((to - from) * quarter) / 4);
  const arc = (radius: number, sweep: number, ends: number[]) =>
    ends.map((angle) => pair(around(centre, angle, radius))).join(`A${short(radius)} ${short(radius)} 0 0 ${sweep} `);
  return `M${arc(outer, 1, angles)}L${arc(inner, 0, [...angles].reverse())}Z`;
}
