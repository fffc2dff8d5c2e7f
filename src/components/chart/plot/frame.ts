import { clamp } from "@/common/utils/numbers";
import { categoryLabel, categoryLines, LABEL_GAP, LABEL_LINE, widestOf } from "../labels";
import { evenTicks, extentOf, type Span } from "../scale";
import type { Size } from "../shapes";
import type { CategoryAxis, PlotSpec, Series, Stretch } from "../spec";
import { headHeight } from "./head";
import { pillsHeight } from "./pills";
import { spanOf, WHOLE } from "./stretch";

/** Where the categories in view lie. */
export interface CategoryScale {
  axis: CategoryAxis;
  span: Span;
  /** The room that each category has. */
  column: number;
  /** The middle of a category's column. */
  place(index: number): number;
  nearest(place: number): number;
}

export interface ValueScale {
  ticks: number[];
  place(value: number): number;
}

/** The plot within a chart, and its axes. A second axis that the spec lacks is the first once more. */
export interface Frame extends Size {
  left: number;
  right: number;
  top: number;
  bottom: number;
  x: CategoryScale;
  x2: CategoryScale;
  y: ValueScale;
  y2: ValueScale;
}

type Ends = readonly [start: number, end: number];

/** The names of lying bars leave at least the rest of the width to the bars. */
const WIDEST_NAMES = 0.55;

function categoryScale(axis: CategoryAxis, stretch: Stretch, [start, end]: Ends): CategoryScale {
  const [first, last] = spanOf(stretch, axis.at.length);
  const step = (end - start) / Math.max(1, last - first + 1);
  return {
    axis,
    span: [first, last],
    column: Math.abs(step),
    place: (index) => start + (index - first + 0.5) * step,
    nearest: (place) => clamp(first + Math.floor((place - start) / step), first, last),
  };
}

function valueScale(ticks: number[], [start, end]: Ends): ValueScale {
  const [min, max] = [Math.min(...ticks), Math.max(...ticks)];
  return { ticks, place: (value) => start + clamp((value - min) / (max - min), 0, 1) * (end - start) };
}

function ticksOf(spec: PlotSpec, axis: "y" | "y2", stretch: Stretch): number[] {
  const endsOf = ({ values, type, x = "x" }: Series) => {
    const extent = extentOf(values, spanOf(stretch, (spec[x] ?? spec.x).at.length)) ?? [];
    // Bars grow from zero, so their axis has to reach it.
    return type === "bar" ? [0, ...extent] : extent;
  };
  const own = spec.series.filter(({ y = "y" }) => !spec.y2 || y === axis);
  const [low, high] = extentOf(own.flatMap(endsOf)) ?? [0, 0];
  return evenTicks(low, high, spec[axis]);
}

/** How many lines the labels under the plot take. */
function linesBelow({ x, turned }: PlotSpec, width: number): number {
  if (turned || x.labels !== "all") return 1;
  return Math.max(1, ...x.at.map((_, index) => categoryLines(x, index, width / x.at.length).length));
}

export function frameOf(spec: PlotSpec, { width, height }: Size, stretch = WHOLE): Frame {
  const ticks = ticksOf(spec, "y", stretch);
  const ticks2 = spec.y2 ? ticksOf(spec, "y2", stretch) : ticks;
  const roomFor = (labels: (string | number)[]) => widestOf(labels.map(String)) + LABEL_GAP + 1;
  const valueTexts = spec.series.some(({ valueText }) => valueText);

  let [left, right] = [roomFor(ticks), width - (spec.y2 ? roomFor(ticks2) : 0)];
  if (spec.turned) {
    left = Math.min(roomFor(spec.x.at.map((_, index) => categoryLabel(spec.x, index))), width * WIDEST_NAMES);
    right = width - roomFor(ticks) / (valueTexts ? 1 : 2);
  }
  const top = headHeight(spec, width) + (spec.x2 || valueTexts ? LABEL_LINE + LABEL_GAP : LABEL_LINE / 2 + 2);
  const bottom = height - linesBelow(spec, right - left) * LABEL_LINE - LABEL_GAP - pillsHeight(spec, width);

  const [across, upwards] = [[left, right] as const, [bottom, top] as const];
  const [categories, values] = spec.turned ? [upwards, across] : [across, upwards];
  return {
    width,
    height,
    left,
    right,
    top,
    bottom,
    x: categoryScale(spec.x, stretch, categories),
    x2: categoryScale(spec.x2 ?? spec.x, stretch, categories),
    y: valueScale(ticks, values),
    y2: valueScale(ticks2, values),
  };
}
