/** What the log is narrowed to; an empty text narrows nothing. Times read "2024-03-05 00:00:00". */
export interface LogFilter {
  read_status: "" | 0 | 1;
  warn_setting_id: number | string;
  start_time: string;
  end_time: string;
}

export const UNREAD = 0;
export const READ = 1;

export type Side = "start" | "end";

/** Days such as "2024-03-05". The first pick fills in the other side too. */
export interface Period extends Record<Side, string> {
  /** The side that the user has not chosen themselves. */
  filledIn?: Side;
}

/** Sets one side. A day that was filled in gives way when the start would lie after the end; a chosen one never moves. */
export function withDay(period: Period | undefined, side: Side, day: string): Period {
  const other = side === "start" ? "end" : "start";
  const oneDay = { start: day, end: day, filledIn: other } as const;
  if (!period) return oneDay;
  const next = { ...period, [side]: day };
  if (period.filledIn !== other) return { ...next, filledIn: undefined };
  return next.start > next.end ? oneDay : next;
}
