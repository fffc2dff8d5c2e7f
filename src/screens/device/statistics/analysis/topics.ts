// What the statistics screen knows of each data type, for one day or for the last days.
import {
  Collected,
  Constants,
  isLightDuration,
  lastDays,
  statColumns,
  statisticsByType,
  type TypeStatistics,
} from "@/common";
import type { CollectDataRecord, CollectTarget, ResultRecord } from "@/records";
import { type Course, courseOfDay } from "../course";
import { dailyCurves } from "../curves";
import { type Figures, figuresOf, figuresOfColumns } from "../figures";
import { fetchDay } from "../requests";
import { samplesByType, type Values } from "../samples";

export interface Topic {
  type: number;
  course: Course;
  figures: Figures;
}

export interface Period {
  title: string;
  /** Today and so many days before it; without, the one day that was picked. */
  daysBack?: number;
}

export const ONE_DAY: Period = { title: "选择日期" };
export const PERIODS: Period[] = [
  ONE_DAY,
  { title: "近一周", daysBack: 6 },
  { title: "近一月", daysBack: 30 },
  { title: "近一年", daysBack: 365 },
];

export async function topicsOfDay(rows: readonly CollectDataRecord[]): Promise<Topic[]> {
  const columns = await samplesByType(rows, [Constants.WIND_LEVEL_DESC]);
  return columns.map((samples) => ({
    type: samples.type,
    course: courseOfDay(samples, rows),
    figures: figuresOf(samples.values),
  }));
}

export function topicOfDays(days: TypeStatistics): Topic {
  const { type, rows } = days;
  const { at, curves } = dailyCurves(days, 2);
  const { min, max, sum, average } = statColumns(rows);
  const shown = (values: Values) => (isLightDuration(type) ? values.map((value) => value && value / 3600) : values);
  return {
    type,
    // The least light of every day is the night's.
    course: { type, at, curves: type === Constants.LIGHT ? curves.slice(0, 1) : curves },
    figures: figuresOfColumns({ min: shown(min), max: shown(max), sum: shown(sum), average: shown(average) }),
  };
}

export async function loadTopics(target: CollectTarget, period: Period, day: Date): Promise<ResultRecord<Topic[]>> {
  if (period.daysBack) {
    const answer = await Collected.statistics(target, "daily", lastDays(period.daysBack));
    return { ...answer, data: statisticsByType(answer.data).map(topicOfDays) };
  }
  const answer = await fetchDay(target, day);
  return { ...answer, data: await topicsOfDay(answer.data) };
}
