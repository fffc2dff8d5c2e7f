import { Constants, isValueType, letScreenAnswer, numberOf, rowsOf } from "@/common";
import type { CollectDataRecord } from "@/records";

export type Values = (number | null)[];

/** What was collected of one data type, oldest first; `at` is in epoch milliseconds. */
export interface Samples {
  type: number;
  at: number[];
  values: Values;
}

/** So many rows are read in one go; between two goes the screen answers. A month of minutes has 43 200. */
const ROWS_AT_ONCE = 2000;

const secondsOf = (row: CollectDataRecord) => Number(row[Constants.TIME]);

/** The rows that have a time, oldest first. The server sends them newest first. */
export const inTimeOrder = (rows: readonly CollectDataRecord[] | undefined) =>
  rowsOf(rows)
    .filter((row) => secondsOf(row) > 0)
    .reverse()
    .sort((a, b) => secondsOf(a) - secondsOf(b));

/** Rows that are `inTimeOrder` as one column for each data type, in ascending order. */
export async function samplesByType(rows: readonly CollectDataRecord[], leftOut: readonly number[]) {
  const columns = new Map<number, Samples>();
  for (let start = 0; start < rows.length; start += ROWS_AT_ONCE) {
    if (rows.length > ROWS_AT_ONCE) await letScreenAnswer();
    for (const row of rows.slice(start, start + ROWS_AT_ONCE)) {
      const moment = secondsOf(row) * 1000;
      for (const key of Object.keys(row)) {
        const type = Number(key);
        const column = columns.get(type) ?? { type, at: [], values: [] };
        if (column.at.length === 0) columns.set(type, column);
        column.at.push(moment);
        column.values.push(numberOf(row[key]));
      }
    }
  }
  return [...columns.values()]
    .filter(({ type }) => isValueType(type) && !leftOut.includes(type))
    .sort((a, b) => a.type - b.type);
}
