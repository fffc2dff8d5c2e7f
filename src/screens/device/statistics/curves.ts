// The curves that several screens draw alike.
import { Constants, inHours, isLightDuration, statColumns, type TypeStatistics } from "@/common";
import type { Series } from "@/components/chart";
import type { Values } from "./samples";

export const [GREEN, LIGHT_GREEN] = Constants.CHART_COLORS;

export interface Curve {
  /** Empty for a curve that is called like its data type. */
  name: string;
  values: Values;
}

/** Values as they were collected. */
export const sampleSeries = (curve: Curve): Series => ({
  ...curve,
  color: GREEN,
  width: 1,
  area: { color: LIGHT_GREEN, opacity: 0.1 },
});

/** The days of a data type: rain as its total, a light duration as its maximum in hours, else maximum and minimum. */
export function dailyCurves({ type, rows }: TypeStatistics, hourDecimals: number): { at: number[]; curves: Curve[] } {
  const at = rows.map(([start]) => start * 1000);
  const { min, max, sum } = statColumns(rows);
  if (type === Constants.RAIN) return { at, curves: [{ name: "总", values: sum }] };
  if (!isLightDuration(type)) return { at, curves: extremes(max, min) };
  return { at, curves: [{ name: "最大", values: max.map((seconds) => inHours(seconds, hourDecimals)) }] };
}

export const extremes = (max: Values, min: Values): Curve[] => [
  { name: "最大", values: max },
  { name: "最小", values: min },
];
