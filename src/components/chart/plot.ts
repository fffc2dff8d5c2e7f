import type { Palette } from "@/common/theme";
import { type Frame, LABEL_GAP, LABEL_SIZE } from "./frame";
import { labelStep } from "./scale";
import { barPath, dotsPath, linePath, type Point, type Shape, textWidth } from "./shapes";
import type { ChartSpec, Series } from "./spec";

const WIDEST_BAR = 28;
/** In columns narrower than this, a thick line runs together into a band. */
const CROWDED = 4;

function gridOf({ left, right, ticks, y }: Frame, color: Palette): Shape {
  const lineAt = (tick: number) => linePath([left, right].map((x) => [x, y(tick)]));
  return { kind: "path", d: ticks.map(lineAt).join(""), stroke: color.chartGrid, strokeWidth: 0.5 };
}

function axesOf(categories: readonly string[], frame: Frame, color: Palette): Shape[] {
  const { left, right, bottom } = frame;
  const label = { kind: "text", size: LABEL_SIZE, color: color.chartText } as const;
  const widest = categories.reduce((most, text) => Math.max(most, textWidth(text, LABEL_SIZE)), 0);
  const step = labelStep(categories.length, Math.floor((right - left) / (widest + LABEL_GAP)));

  const valueLabels = frame.ticks.map(
    (tick): Shape => ({ ...label, text: String(tick), x: left - LABEL_GAP, y: frame.y(tick), anchor: "end" }),
  );
  const categoryLabels = categories.flatMap((text, index): Shape[] => {
    if (index % step !== 0) return [];
    const x = Math.min(frame.x(index), right - widest / 2);
    return [{ ...label, text, x, y: bottom + LABEL_GAP + LABEL_SIZE / 2 + 1, anchor: "middle" }];
  });
  const axis: Shape = { kind: "path", d: linePath([left, right].map((x) => [x, bottom])), stroke: color.chartGrid };
  return [axis, ...valueLabels, ...categoryLabels];
}

const pointsOf = ({ values }: Series, { x, y }: Frame): Point[] =>
  values.flatMap((value, index) => (value === null ? [] : [[x(index), y(value)] as const]));

function areaOf(series: Series, frame: Frame): Shape[] {
  const points = pointsOf(series, frame);
  const [first, last] = [points[0], points.at(-1)];
  if (!series.area || !first || !last) return [];
  const d = linePath([[first[0], frame.bottom], ...points, [last[0], frame.bottom]]);
  return [{ kind: "path", d, fill: series.area.color ?? series.color, fillOpacity: series.area.opacity }];
}

function barsOf(series: Series, frame: Frame): Shape[] {
  const width = Math.min(WIDEST_BAR, frame.column * 0.6);
  const d = pointsOf(series, frame).map((end) => barPath(end, frame.y(0), width));
  return [{ kind: "path", d: d.join(""), fill: series.color }];
}

function lineOf(series: Series, frame: Frame, color: Palette): Shape[] {
  const points = pointsOf(series, frame);
  const strokeWidth = frame.column < CROWDED ? 1 : 1.5;
  const line: Shape = { kind: "path", d: linePath(points), stroke: series.color, strokeWidth };
  // A lone point makes no line: without its ring the chart would look empty.
  if (!series.dots && points.length > 1) return [line];
  return [line, { kind: "path", d: dotsPath(points, 3), stroke: series.color, strokeWidth: 2, fill: color.onColor }];
}

/** The shapes of a chart, from the back to the front. */
export function plot({ categories, series }: ChartSpec, frame: Frame, color: Palette): Shape[] {
  return [
    ...series.flatMap((one) => areaOf(one, frame)),
    gridOf(frame, color),
    ...axesOf(categories, frame, color),
    ...series.flatMap((one) => (one.type === "bar" ? barsOf(one, frame) : lineOf(one, frame, color))),
  ];
}
