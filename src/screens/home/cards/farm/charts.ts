// What the cards of a farm's statistics draw, worked out from the answers.
import { Constants, compareTexts, numberOf, rowsOf, Utils } from "@/common";
import type { PlotSpec, RingSpec } from "@/components/chart";
import type { FarmDeviceStatRecord, HotRegionRecord } from "@/records";

const [, LIGHT_GREEN] = Constants.CHART_COLORS;

/** The server leaves out a count of nothing. */
export const countOf = (value: unknown) => numberOf(value) ?? 0;

type Counted = readonly [name: string | null | undefined, count: unknown];

function barsOf(name: string, rows: readonly Counted[]) {
  const values = rows.map(([, count]) => countOf(count));
  return {
    at: rows.map(([label]) => label || "未命名"),
    series: [{ name, type: "bar", color: LIGHT_GREEN, values, valueText: true }],
  } as const;
}

/** From the first second of today to its last, in epoch seconds. */
export function todaysSpan(now = new Date()) {
  const secondAt = (...clock: [number, number, number]) => Math.floor(new Date(now).setHours(...clock) / 1000);
  return { start_time: secondAt(0, 0, 0), end_time: secondAt(23, 59, 59) };
}

/** Fewest warnings first: bars are stacked from the bottom up. */
export const rankedByWarnings = <Row extends { happen_count?: number | null }>(rows?: readonly Row[]) =>
  rowsOf(rows).sort((a, b) => countOf(a.happen_count) - countOf(b.happen_count));

/** The height of a chart with so many lying bars. */
export const heightOfBars = (count: number) => 186 + 30 * Math.max(count - 5, 0);

export function warningBars(title: string, rows: readonly Counted[]): PlotSpec | undefined {
  if (rows.length === 0) return undefined;
  const { at, series } = barsOf("预警次数", rows);
  return { title, turned: true, x: { at, cut: 10 }, y: { whole: true, dashed: true }, series };
}

/** The first five cities, as the server ranks them. */
export function regionBars(title: string, regions?: readonly HotRegionRecord[]): PlotSpec | undefined {
  const rows = rowsOf(regions).map((region) => [region.city_name, region.visit_amount] as const);
  if (rows.length === 0) return undefined;
  const { at, series } = barsOf("访问次数", rows.slice(0, 5));
  return { title, x: { at, labels: "all" }, y: { whole: true }, series };
}

export function ring(title: string, rows: readonly Counted[], unit = ""): RingSpec | undefined {
  const slices = rows.map(([name, count]) => ({
    name: name || "未分类",
    value: countOf(count),
    text: `${countOf(count)}${unit}`,
  }));
  return slices.length > 0 ? { title, slices } : undefined;
}

/** Each type with its name, in the order of these names as plain texts. */
export const namedTypes = (types?: readonly FarmDeviceStatRecord[]) =>
  rowsOf(types)
    .map((row) => ({ ...row, type_name: Utils.getDeviceTypeName(row.device_type) }))
    .sort((a, b) => compareTexts(a.type_name, b.type_name));
