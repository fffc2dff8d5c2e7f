import { CHART_COLORS } from "@/common/constants/charts";
import type { Palette } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { LABEL_GAP, LABEL_LINE, widestOf } from "../labels";
import { type Point, type Shape, type Size, sectorPath } from "../shapes";
import type { RingSpec, Slice } from "../spec";

const TURN = 2 * Math.PI;
/** How far a chosen slice stands out. */
const RAISED = 5;
/** Between the ring and its labels. */
export const RING_GAP = 10;
/** For long names the ring shrinks, but no further than this. */
const SMALLEST = 0.6;
/** The height of a label of two lines. */
export const TWO_LINES = 2 * LABEL_LINE - 2;

/** A slice between its two angles. */
export interface Sector extends Required<Slice> {
  index: number;
  from: number;
  to: number;
}

export interface Ring extends Size {
  centre: Point;
  inner: number;
  outer: number;
  sectors: Sector[];
  /** Labels of two lines would run into each other at one side, so all have one. */
  crowded: boolean;
}

export const middleOf = ({ from, to }: Sector) => (from + to) / 2;

/** The slices that are labelled at one side, -1 or 1. */
export const sectorsAt = (sectors: Sector[], side: number) =>
  sectors.filter((sector) => middleOf(sector) <= Math.PI === side > 0);

/** A slice's label as one line. */
const lineOf = ({ name, text }: Sector) => `${name} ${text}`;

function sectorsOf({ slices, neighboursDiffer }: RingSpec): Sector[] {
  const sizeOf = ({ value }: Slice) => (value > 0 ? value : 0);
  const total = slices.reduce((sum, slice) => sum + sizeOf(slice), 0);
  let to = 0;
  return slices.map((slice, index) => {
    const from = to;
    to += total > 0 ? (sizeOf(slice) / total) * TURN : 0;
    const turn = index % CHART_COLORS.length;
    const meetsItsLike = neighboursDiffer && turn === 0 && index > 0 && index === slices.length - 1;
    const color = slice.color ?? CHART_COLORS[meetsItsLike ? 2 : turn] ?? CHART_COLORS[0];
    return { ...slice, name: slice.name ?? "", text: slice.text ?? String(slice.value), color, index, from, to };
  });
}

export function ringOf(spec: RingSpec, { width, height }: Size): Ring {
  const { inner = 0.5, outer = 0.8, legend } = spec;
  const sectors = sectorsOf(spec);
  const wanted = Math.min((outer * height) / 2, height / 2 - RAISED, width / (legend ? 4 : 2) - RAISED);
  const crowded = [1, -1].some((side) => sectorsAt(sectors, side).length * (TWO_LINES + LABEL_GAP) > height);
  const room = width / 2 - RING_GAP - widestOf(sectors.map(crowded ? lineOf : ({ name }) => name));
  const radius = legend ? wanted : clamp(room, wanted * SMALLEST, wanted);
  const centre: Point = [width / (legend ? 4 : 2), height / 2];
  return { width, height, centre, inner: (radius * inner) / outer, outer: radius, sectors, crowded };
}

export const isEmpty = ({ sectors }: Ring) => !sectors.some(({ from, to }) => to > from);

/** The slices, when the ring has grown to the share `grown` of its turn. */
export function slicesOf(ring: Ring, color: Palette, grown: number, chosen?: number): Shape[] {
  const { centre, inner, outer, sectors } = ring;
  if (isEmpty(ring)) return [{ kind: "path", d: sectorPath(centre, [0, TURN], [inner, outer]), fill: color.fill }];
  const shown = sectors.filter(({ from, to }) => to > from);
  return shown.map(({ index, from, to, color: fill }) => ({
    kind: "path",
    d: sectorPath(centre, [from * grown, to * grown], [inner, outer + (index === chosen ? RAISED : 0)]),
    fill,
    // Without an outline the darkest slice would be a hole in a dark card.
    ...(shown.length > 1 && { stroke: color.chartGrid, strokeWidth: 0.5 }),
  }));
}

/** The index of the slice at a point. */
export function sliceAt({ centre, inner, outer, sectors }: Ring, [x, y]: Point): number | undefined {
  const [right, up] = [x - centre[0], centre[1] - y];
  const distance = Math.hypot(right, up);
  if (distance < inner || distance > outer + RAISED) return undefined;
  const angle = (Math.atan2(right, up) + TURN) % TURN;
  return sectors.find(({ from, to }) => angle >= from && angle < to)?.index;
}
