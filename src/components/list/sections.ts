import type { PictureKey } from "@/assets";
import { formatDate } from "@/common/utils/dates";

/** Rows of a list under one heading. */
export interface ListSection<Row> {
  title: string;
  /** Stands before the title. */
  icon?: PictureKey;
  /** Stands at the right end of the heading. */
  note?: string;
  rows: readonly Row[];
}

/**
 * The `sections` of a log: one for each run of rows of the same local day, under its date and weekday.
 * `secondsOf` gives a row's time in seconds since the epoch.
 */
export function byDay<Row>(secondsOf: (row: Row) => number | null | undefined) {
  return (rows: readonly Row[]): ListSection<Row>[] => {
    const runs: { day: Date; rows: Row[] }[] = [];
    for (const row of rows) {
      const day = new Date(Number(secondsOf(row) ?? Number.NaN) * 1000);
      day.setHours(0, 0, 0, 0);
      const open = runs[runs.length - 1];
      // Not `===`: rows without a time belong together too.
      if (open && Object.is(open.day.getTime(), day.getTime())) open.rows.push(row);
      else runs.push({ day, rows: [row] });
    }
    return runs.map(({ day, rows }) => ({ icon: "IconTimeGray", ...headingOf(day), rows }));
  };
}

function headingOf(day: Date) {
  if (Number.isNaN(day.getTime())) return { title: "时间未知" };
  const { fullDateStr_zh, week } = formatDate(day);
  return { title: fullDateStr_zh, note: week };
}
