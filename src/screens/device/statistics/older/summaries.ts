// The chart and the figures of each data type over a day, a week, a month or a year.
import {
  Collected,
  Constants,
  collectedValues,
  inHours,
  isLightDuration,
  numberOf,
  statColumns,
  statisticsByType,
  type TypeStatistics,
  wholeDays,
} from "@/common";
import type { CollectDataRecord, CollectTarget, DailyStatRecord, ResultRecord } from "@/records";
import { type Course, courseOfDay } from "../course";
import { type Curve, extremes } from "../curves";
import { type Figures, figuresOf, figuresOfColumns } from "../figures";
import { fetchDay } from "../requests";
import type { Period } from "./periods";

const { RAIN, SWITCH_STATUS, TIME, WIND_AVG_SPEED, WIND_DIR_ANGLE, WIND_DIRECTION } = Constants;
const { WIND_LEVEL, WIND_MAX_SPEED, WIND_MIN_SPEED } = Constants;

export interface Summary {
  type: number;
  course: Course;
  /** Only those that are shown; null is shown as "--". */
  figures: Partial<Figures>;
}

const NOT_OF_A_DAY = [SWITCH_STATUS, WIND_DIR_ANGLE, WIND_MIN_SPEED];
const USUAL_FIGURES = ["avg", "max", "min"] as const;
const DAY_FIGURES: Record<number, readonly (keyof Figures)[]> = {
  [RAIN]: ["sum", "max"],
  [WIND_DIRECTION]: [],
  [WIND_MAX_SPEED]: ["max"],
  [WIND_AVG_SPEED]: ["avg"],
  [WIND_LEVEL]: ["avg"],
};

const present = (figures: Figures, keys: readonly (keyof Figures)[]): Partial<Figures> =>
  Object.fromEntries(keys.filter((key) => figures[key] !== null).map((key) => [key, figures[key]]));

/** The data types are those of the newest row, which comes last. */
export function summariesOfDay(rows: readonly CollectDataRecord[]): Summary[] {
  const at = rows.map((row) => Number(row[TIME]) * 1000);
  return collectedValues(rows.at(-1))
    .filter(({ type }) => !NOT_OF_A_DAY.includes(type))
    .map(({ type }) => {
      const values = rows.map((row) => numberOf(row[type]));
      const figures = present(figuresOf(values), DAY_FIGURES[type] ?? USUAL_FIGURES);
      return { type, course: courseOfDay({ type, at, values }, rows), figures };
    });
}

/** A day or a month: with its row, or with the `next` one that there is. */
type Slot = { at: number; row?: DailyStatRecord; next: DailyStatRecord };

/** The rows, and before each of them the days or months of the period that have none. */
function slotsOf(rows: readonly DailyStatRecord[], { unit, first, last }: Period): Slot[] {
  const [year, month, day] = [first.getFullYear(), first.getMonth(), first.getDate()];
  const startOf = (step: number) =>
    (unit === "年" ? new Date(year, step) : new Date(year, month, day + step)).getTime();
  const slots: Slot[] = [];
  let step = 0;
  for (const row of rows) {
    const at = row[0] * 1000;
    while (startOf(step + 1) <= Math.min(at, last.getTime())) slots.push({ at: startOf(step++), next: row });
    slots.push({ at, row, next: row });
    if (at >= startOf(step)) step++;
  }
  return slots;
}

export function summaryOfPeriod({ type, rows }: TypeStatistics, period: Period): Summary {
  const byMonth = period.unit === "年";
  const slots = slotsOf(byMonth ? rows.slice(0, 12) : rows, period);
  const columns = statColumns(slots.map(({ row }) => row));
  const summary = (curves: Curve[], figures: Summary["figures"]): Summary => ({
    type,
    course: { type, at: slots.map(({ at }) => at), curves, format: byMonth ? "{m}月" : undefined },
    figures,
  });

  if (type === RAIN) return summary([{ name: "总", values: columns.sum }], { sum: figuresOf(columns.sum).sum ?? 0 });
  if (type === WIND_DIRECTION)
    return summary([{ name: "", values: statColumns(slots.map(({ next }) => next)).min }], {});
  if (isLightDuration(type)) {
    const hours = columns.min.map((seconds) => inHours(seconds, 2));
    return summary([{ name: "时长", values: hours }], { sum: (figuresOf(columns.max).sum ?? 0) / 3600 });
  }
  const figures = figuresOfColumns(columns);
  return summary(extremes(columns.max, columns.min), { avg: null, ...present(figures, USUAL_FIGURES) });
}

export async function loadSummaries(target: CollectTarget, period: Period): Promise<ResultRecord<Summary[]>> {
  const { unit, first, last } = period;
  if (unit === "日") {
    const answer = await fetchDay(target, first);
    return { ...answer, data: summariesOfDay(answer.data) };
  }
  const answer = await Collected.statistics(target, unit === "年" ? "monthly" : "daily", wholeDays(first, last));
  const types = statisticsByType(answer.data).filter(({ type }) => type !== WIND_DIR_ANGLE);
  return { ...answer, data: types.map((statistics) => summaryOfPeriod(statistics, period)) };
}
