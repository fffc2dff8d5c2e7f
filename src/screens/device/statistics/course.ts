// The one large chart of a statistics screen.
import { Constants } from "@/common";
import type { ChartSpec, Level, Series, Slice } from "@/components/chart";
import type { CollectDataRecord } from "@/records";
import { type Curve, GREEN, sampleSeries } from "./curves";
import type { Samples } from "./samples";
import { windSlices } from "./windRing";

const { LIGHT, LIGHT_DURATION, SOILD_WETNESS, WETNESS, WIND_DIRECTION } = Constants;

/** How a data type went through a period: a day's samples, a day's wind, or the curves of days or months. */
export type Course =
  Samples | { type: number; slices: Slice[] } | { type: number; at: number[]; curves: Curve[]; format?: string };

const BLUE = "#03A4E9";
const FROM_ZERO = [WETNESS, LIGHT, SOILD_WETNESS, LIGHT_DURATION];
const LIGHT_LEVELS: Level[] = [
  { upTo: 20_000, color: "#cccccc", label: "偏低", labelAt: 10_000 },
  { upTo: 50_000, color: "#FFEE31", label: "适宜", labelAt: 35_000 },
  { color: "#F95727", label: "强", labelAt: 55_000 },
];

/** `rows` are the day's: directions may be words, which the samples do not keep. */
export const courseOfDay = (samples: Samples, rows: readonly CollectDataRecord[]): Course =>
  samples.type === WIND_DIRECTION ? { type: samples.type, slices: windSlices(rows) } : samples;

const periodSeries = (curve: Curve): Series => ({
  ...curve,
  color: curve.name === "最大" ? GREEN : BLUE,
  width: 1,
  area: { opacity: 0.1 },
});

/** The chart of a course; none where it holds nothing to draw. With `gaps` a line breaks at a missing value. */
export function chartOf(course: Course, name: string, gaps = false): ChartSpec | undefined {
  if ("slices" in course) {
    const { slices } = course;
    return slices.length > 0 ? { title: name, slices, inner: 0.4, outer: 0.75, neighboursDiffer: true } : undefined;
  }

  const { type, at } = course;
  const series =
    "curves" in course
      ? course.curves.map((curve) => periodSeries({ ...curve, name: curve.name || name }))
      : [sampleSeries({ name, values: course.values })];
  if (series.every(({ values }) => values.every((value) => value === null))) return undefined;
  return {
    title: name,
    x: { at, format: "curves" in course ? course.format : "{h}:{i}" },
    y: { min: FROM_ZERO.includes(type) ? 0 : undefined, max: type === WETNESS ? 100 : undefined },
    series: series.map((one) => ({ ...one, gaps })),
    levels: type === LIGHT ? LIGHT_LEVELS : undefined,
    tip: {},
  };
}
