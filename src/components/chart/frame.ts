import { evenTicks, extentOf } from "./scale";
import { type Size, textWidth } from "./shapes";
import type { ChartSpec } from "./spec";

export const LABEL_SIZE = 10;
/** Between a label and what it names. */
export const LABEL_GAP = 6;

/** The plot within a chart, and where categories and values lie in it. */
export interface Frame {
  left: number;
  right: number;
  top: number;
  bottom: number;
  ticks: number[];
  /** The width that each category has. */
  column: number;
  /** The middle of a category's column. */
  x(index: number): number;
  y(value: number): number;
}

export function frameOf({ categories, series }: ChartSpec, { width, height }: Size): Frame {
  // Bars grow from zero, so their axis has to reach it.
  const values = series.flatMap(({ type, values }) => (type === "bar" ? [0, ...values] : values));
  const ticks = evenTicks(...(extentOf(values) ?? [0, 0]));
  const [min, max] = [Math.min(...ticks), Math.max(...ticks)];

  const left = Math.max(...ticks.map((tick) => textWidth(String(tick), LABEL_SIZE))) + LABEL_GAP + 1;
  const top = LABEL_SIZE;
  const bottom = height - LABEL_SIZE - 2 * LABEL_GAP;
  const column = (width - left) / Math.max(1, categories.length);
  return {
    left,
    right: width,
    top,
    bottom,
    ticks,
    column,
    x: (index) => left + (index + 0.5) * column,
    y: (value) => bottom - ((value - min) / (max - min)) * (bottom - top),
  };
}
