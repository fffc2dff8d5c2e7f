// Reads the daily and monthly statistics, whose rows are bare lists.
import type { DailyStatRecord, StatisticsRecord } from "@/records";
import { EXTREME_LIGHT_DURATION, LIGHT_DURATION } from "../constants/dataTypes";
import { numberOf } from "../utils/numbers";
import { fixNumber, rowsOf } from "../utils/values";
import { isValueType } from "./collectedData";

/** The days or months of one data type, oldest first. */
export interface TypeStatistics {
  type: number;
  rows: DailyStatRecord[];
}

/** An answer by ascending data type, without the rows that have no date. */
export function statisticsByType(statistics: StatisticsRecord | undefined): TypeStatistics[] {
  const isDated = (row: DailyStatRecord) => Array.isArray(row) && numberOf(row[0]) !== null;
  return Object.entries(statistics ?? {})
    .filter(([type]) => isValueType(type))
    .map(([type, rows]) => ({
      type: Number(type),
      rows: rowsOf(rows)
        .filter(isDated)
        .sort(([a], [b]) => a - b),
    }));
}

/** Each figure of the rows as a column, with null where a row, or its number, is missing. */
export function statColumns(rows: readonly (DailyStatRecord | undefined)[]) {
  const column = (position: number) => rows.map((row) => numberOf(row?.[position]));
  return { min: column(1), max: column(3), sum: column(5), average: column(6) };
}

/** Whether a data type counts seconds of light, which are shown as hours. */
export const isLightDuration = (type: number) => type >= LIGHT_DURATION && type <= EXTREME_LIGHT_DURATION;

/** Seconds as hours with so many decimals. */
export const inHours = (seconds: number | null, decimals: number) => seconds && fixNumber(seconds / 3600, decimals);
