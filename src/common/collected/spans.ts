import { DAY, daysAfter, formatDate } from "../utils/dates";

/** Two local date-times, as queries for collected data take them. */
export type TimeSpan = { start_time: string; end_time: string };

/** From the first second of one day to the last second of another; `separator` stands between year, month and day. */
export function wholeDays(first: Date, last = first, separator = "/"): TimeSpan {
  return {
    start_time: `${formatDate(first, separator).fullDateStr} 00:00:00`,
    end_time: `${formatDate(last, separator).fullDateStr} 23:59:59`,
  };
}

/** Today and so many whole days before it. */
export function lastDays(days: number, separator?: string): TimeSpan {
  const now = new Date();
  return wholeDays(daysAfter(now, -days), now, separator);
}

/** So many times 24 hours, up to this second. */
export function untilNow(days: number, separator?: string): TimeSpan {
  const textOf = (moment: number) => formatDate(new Date(moment), separator).completeDateStr;
  const now = Date.now();
  return { start_time: textOf(now - days * DAY), end_time: textOf(now) };
}
