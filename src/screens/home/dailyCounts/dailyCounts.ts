import { Constants, numberOf, parseDate, rowsOf } from "@/common";
import type { PlotSpec } from "@/components/chart";
import type { DailyCountRecord } from "@/records";

const [GREEN, LIGHT_GREEN] = Constants.CHART_COLORS;

export const TRACE_VISITS = {
  title: "溯源浏览量",
  endpoint: "getTraceVisitCountStat",
  field: "visit_amount",
  route: "TraceVisitStatDetail",
} as const;

export const FARM_VISITS = {
  title: "农场访问次数统计",
  endpoint: "getFarmVisitCountStat",
  field: "visit_num",
  route: "FarmVisitStatDetail",
} as const;

export const FARM_SHARES = {
  title: "农场分享次数统计",
  endpoint: "getFarmShareCountStat",
  field: "share_num",
  route: "FarmShareStatDetail",
} as const;

/** Something that the server counts for a farm, day by day. */
export type DailyCount = typeof TRACE_VISITS | typeof FARM_VISITS | typeof FARM_SHARES;

// The server's numbers for the periods, which it calls `cycle`.
export const WEEK = 2;
export const MONTH = 3;
export const YEAR = 4;

interface Day {
  /** Its midnight, in epoch milliseconds. */
  time: number;
  count: number;
}

/** A day number that the earlier month lacks carries over: a month before 31 March is 3 March. */
function firstDayOf(cycle: number, today: Date): Date {
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  if (cycle === WEEK) return new Date(year, month, day - 6);
  return cycle === MONTH ? new Date(year, month - 1, day) : new Date(year - 1, month, day);
}

/** The answer's days, whatever their dates, and a 0 for each day of the period that it leaves out; oldest first. */
export function filledDays(
  answer: readonly DailyCountRecord[] | undefined,
  field: DailyCount["field"],
  cycle: number,
  today = new Date(),
): Day[] {
  const days = rowsOf(answer).flatMap((row) => {
    const time = parseDate(row.date)?.setHours(0, 0, 0, 0);
    return time === undefined ? [] : { time, count: numberOf(row[field]) ?? 0 };
  });
  const answered = new Set(days.map(({ time }) => time));
  for (let day = firstDayOf(cycle, today); day <= today; day = dayAfter(day))
    if (!answered.has(day.getTime())) days.push({ time: day.getTime(), count: 0 });
  return days.sort((a, b) => a.time - b.time);
}

// By the calendar: where clocks are changed, not every day has 24 hours.
const dayAfter = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1);

/** The days as an area; with fewer than `dotsBelow` of them, each has a dot. */
export function countCurve(title: string, days: readonly Day[], dotsBelow = 30): PlotSpec {
  const values = days.map(({ count }) => count);
  const area = { color: LIGHT_GREEN, opacity: 0.3 };
  return {
    title,
    x: { at: days.map(({ time }) => time), format: "{m}/{d}", tipFormat: "{y}/{m}/{d}" },
    y: { min: 0, whole: true },
    series: [{ name: "次数", color: GREEN, width: 1, values, area, dots: days.length < dotsBelow }],
  };
}
