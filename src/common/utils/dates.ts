import { twoDigits } from "./numbers";

const WEEKDAYS = "日一二三四五六";

// In milliseconds.
const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** One moment in local time, in every form that screens show. The examples use the separator "/". */
export interface FormattedDate {
  /** 星期日 */
  week: string;
  /** 09:05 */
  timeStr: string;
  /** 09:05:04 */
  fullTimeStr: string;
  /** 03/07 */
  dateStr: string;
  /** 03/07 09:05 */
  mmdd_hhmm: string;
  /** 2021/03/07 */
  fullDateStr: string;
  /** 2021年3月7日 */
  fullDateStr_zh: string;
  /** 2021/03/07 09:05 */
  fullDateWithoutSecond: string;
  /** 2021/03/07 09:05:04 */
  completeDateStr: string;
}

/** The texts of a date; `separator` stands between year, month and day. */
export function formatDate(date: Date, separator = "/"): FormattedDate {
  const timeStr = fill("{h}:{i}", date);
  const fullTimeStr = fill("{h}:{i}:{s}", date);
  const dateStr = fill(`{m}${separator}{d}`, date);
  const fullDateStr = `${date.getFullYear()}${separator}${dateStr}`;
  return {
    week: fill("星期{a}", date),
    timeStr,
    fullTimeStr,
    dateStr,
    mmdd_hhmm: `${dateStr} ${timeStr}`,
    fullDateStr,
    fullDateStr_zh: `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`,
    fullDateWithoutSecond: `${fullDateStr} ${timeStr}`,
    completeDateStr: `${fullDateStr} ${fullTimeStr}`,
  };
}

/** Fills {y}, {m}, {d}, {h}, {i}, {s} and the weekday {a}. A number of ten digits is seconds, any other milliseconds. */
export function parseTime(time: Date, format?: string): string;
export function parseTime(time?: Date | number | null, format?: string): string | null;
export function parseTime(time?: Date | number | null, format = "{y}-{m}-{d} {h}:{i}:{s}"): string | null {
  if (!time) return null;
  const date = time instanceof Date ? time : new Date(time * (/^\d{10}$/.test(String(time)) ? 1000 : 1));
  return Number.isNaN(date.getTime()) ? null : fill(format, date);
}

function fill(format: string, date: Date): string {
  const values = {
    y: twoDigits(date.getFullYear()),
    m: twoDigits(date.getMonth() + 1),
    d: twoDigits(date.getDate()),
    h: twoDigits(date.getHours()),
    i: twoDigits(date.getMinutes()),
    s: twoDigits(date.getSeconds()),
    a: WEEKDAYS.charAt(date.getDay()),
  };
  return format.replace(/\{([ymdhisa])+\}/g, (_, lastLetter: keyof typeof values) => values[lastLetter]);
}

/** How long ago a moment in epoch milliseconds was: "刚刚", "3分钟前", "今天 09:05", "昨天 09:05" or its date. */
export function getRelativeDateStr(time?: number | null): string {
  if (!time) return "";
  const age = Date.now() - time;
  if (age <= MINUTE) return "刚刚";
  if (age <= 10 * MINUTE) return `${Math.floor(age / MINUTE)}分钟前`;

  const date = new Date(time);
  const clock = fill("{h}:{i}", date);
  const midnight = new Date().setHours(0, 0, 0, 0);
  if (time >= midnight) return `今天 ${clock}`;
  if (time >= midnight - DAY) return `昨天 ${clock}`;
  return `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()} ${clock}`;
}
