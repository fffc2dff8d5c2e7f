import { Constants, inHours, isLightDuration, statColumns, statisticsByType, Utils } from "@/common";
import type { StatisticsRecord } from "@/records";

/** The figures of a day, and what filter and tooltip call them. */
export const STATISTICS = {
  sum: { column: "sum", title: "总值", short: "总" },
  avg: { column: "average", title: "日平均", short: "平均" },
  max: { column: "max", title: "日最大", short: "最大" },
  min: { column: "min", title: "日最小", short: "最小" },
} as const;

export type StatType = keyof typeof STATISTICS;

/** The figures that make sense for a data type; the first is its usual one. */
export function statTypesOf(dataType = -1): [StatType, ...StatType[]] {
  if (dataType === Constants.RAIN) return ["sum"];
  return isLightDuration(dataType) ? ["max"] : ["avg", "max", "min"];
}

/** Days in epoch milliseconds, oldest first, and a value for each. */
export interface DailySeries {
  at: number[];
  values: (number | null)[];
}

/** One figure of each day of a data type, with two decimals; light durations are hours with `hourDecimals`. */
export function dailySeries(
  statistics: StatisticsRecord | undefined,
  { dataType = -1, statType, hourDecimals }: { dataType?: number; statType: StatType; hourDecimals: number },
): DailySeries {
  const rows = statisticsByType(statistics).find(({ type }) => type === dataType)?.rows ?? [];
  const rounded = (value: number | null) =>
    isLightDuration(dataType) ? inHours(value, hourDecimals) : Utils.fixNumber(value, 2);
  return {
    at: rows.map(([start]) => start * 1000),
    values: statColumns(rows)[STATISTICS[statType].column].map(rounded),
  };
}
