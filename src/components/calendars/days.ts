// Days are counted in UTC, where every day is 24 hours long.
import type { CalendarDay } from "@/common/overlays";
import { DAY, parseDate } from "@/common/utils/dates";

export const WEEKDAYS = ["日", "一", "二", "三", "四", "五", "六"] as const;

export type Month = Pick<CalendarDay, "year" | "month">;

function dayAt(timestamp: number): CalendarDay {
  const date = new Date(timestamp);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    timestamp,
    dateString: date.toISOString().slice(0, 10),
  };
}

/** A month or day beyond its end runs on into the next. */
const dayOf = (year: number, month: number, day: number) => dayAt(Date.UTC(year, month - 1, day));

/** The day of a text such as "2021-03-07" or "2021-3-7"; nothing for a text that is no date. */
export function createCalendarObject(text?: string | null): CalendarDay | undefined {
  const date = parseDate(text);
  return date && localDay(date);
}

/** The day on which a moment falls by the phone's clock. */
export const localDay = (date = new Date()) => dayOf(date.getFullYear(), date.getMonth() + 1, date.getDate());

/** A time of that day by the phone's clock. */
export const localDate = ({ year, month, day }: CalendarDay, hour = 0, minute = 0) =>
  new Date(year, month - 1, day, hour, minute);

export const addDays = (day: CalendarDay, count: number) => dayAt(day.timestamp + count * DAY);

export const addMonths = ({ year, month }: Month, count: number) => dayOf(year, month + count, 1);

export const daysInMonth = ({ year, month }: Month) => dayOf(year, month + 1, 0).day;

/** That day of the month, or its last one where the month is shorter. */
export const dayIn = (month: Month, day: number) => dayOf(month.year, month.month, Math.min(day, daysInMonth(month)));

export const daysOfMonth = (month: Month) =>
  Array.from({ length: daysInMonth(month) }, (_, index) => dayIn(month, index + 1));

/** 0 is Sunday. */
export const weekdayOf = (day: CalendarDay) => new Date(day.timestamp).getUTCDay();

export const monthTitle = ({ year, month }: Month) => `${year}年${month}月`;

export const dayTitle = (day: CalendarDay) => `${monthTitle(day)}${day.day}日`;
