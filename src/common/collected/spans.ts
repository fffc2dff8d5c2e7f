import { DAY, daySpan, daysAfter, formatDate, type TimeSpan } from "../utils/dates";

/** `daySpan` of two dates; `separator` stands between year, month and day. */
export function wholeDays(first: Date, last = first, separator = "/"): TimeSpan {
  return daySpan(formatDate(first, separator).fullDateStr, formatDate(last, separator).fullDateStr);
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
