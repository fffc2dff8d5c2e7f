import { numberOf } from "@/common/utils/numbers";

interface Row {
  /** In epoch milliseconds. */
  date: number;
  value: unknown;
  /** The name of the row's series. */
  type?: string;
}

/** Rows in any order as one time axis and a series for each type, in the order in which the types first occur. */
export function toColumns(rows: readonly Row[]) {
  const at = [...new Set(rows.map(({ date }) => date))].filter(Number.isFinite).sort((a, b) => a - b);
  const byType = new Map<string, Map<number, unknown>>();
  for (const { date, value, type = "" } of rows) byType.set(type, (byType.get(type) ?? new Map()).set(date, value));
  const columns = [...byType].map(([name, byDate]) => ({ name, values: at.map((date) => numberOf(byDate.get(date))) }));
  return { at, columns };
}
