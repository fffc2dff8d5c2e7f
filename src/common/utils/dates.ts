import { twoDigits } from "./numbers";

const WEEKDAYS = "日一二三四五六";

// In milliseconds.
const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** One moment in local time, in every form that screens show. The examples use the separator "/". */
interface FormattedDate {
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

/** The local day of a date or of epoch milliseconds, such as "2024-03-07", as the date picker takes it. */
export const dayText = (time: Date | number) => formatDate(new Date(time), "-").fullDateStr;

/** Two local date-times, as queries take them. */
export type TimeSpan = { start_time: string; end_time: string };

/** From the first second of one day to the last second of another, both given as texts such as "2024-03-07". */
export const daySpan = (first: string, last = first): TimeSpan => ({
  start_time: `${first} 00:00:00`,
  end_time: `${last} 23:59:59`,
});

/** The same time of day so many days later, or earlier: where clocks are changed, not every day has 24 hours. */
export function daysAfter(time: Date | number, days: number): Date {
  const date = new Date(time);
  date.setDate(date.getDate() + days);
  return date;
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

const DATE_TEXT = /^(\d{4})[-/](\d\d?)(?:[-/](\d\d?))?(?:[ T](\d\d?):(\d\d)(?::(\d\d)(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

/** How far a zone such as "Z" or "+08:00" is ahead of UTC, in milliseconds. */
function offsetOf(zone: string): number {
  if (zone === "Z") return 0;
  const ahead = Number(zone.slice(1, 3)) * HOUR + Number(zone.slice(-2)) * MINUTE;
  return zone.startsWith("-") ? -ahead : ahead;
}

/**
 * The moment of a text such as "2024-03", "2024/3/5 08:00" or "2024-03-05T08:07:00Z", by the phone's clock unless it
 * names a zone; nothing for what is no date. Every date text is read here: the phones' engine reads few of these forms.
 */
export function parseDate(text?: string | null): Date | undefined {
  const [, year, month, day = 1, hour = 0, minute = 0, second = 0, fraction = 0, zone] =
    DATE_TEXT.exec(String(text).trim()) ?? [];
  const parts = [Number(year), Number(month) - 1, Number(day), Number(hour), Number(minute), Number(second)] as const;
  const inUtc = new Date(Date.UTC(...parts));
  // A part beyond its end, as in "02-30" or "25:00", has run on into the next one.
  if (inUtc.getUTCMonth() !== parts[1] || inUtc.getUTCDate() !== parts[2]) return undefined;
  const wholeSeconds = zone ? inUtc.getTime() - offsetOf(zone) : new Date(...parts).getTime();
  return new Date(wholeSeconds + Math.round(Number(fraction) * 1000));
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
  if (date >= daysAfter(midnight, -1)) return `昨天 ${clock}`;
  return `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()} ${clock}`;
}

/** A time of day such as "08:05". */
export const clockText = ({ hour, minute }: { hour: number; minute: number }) =>
  `${twoDigits(hour)}:${twoDigits(minute)}`;

/** The minutes from midnight to a time of day. */
export const minuteOfDay = ({ hour, minute }: { hour: number; minute: number }) => hour * 60 + minute;

/** The chosen days of seven flags, Monday first, such as "周一、三、五"; empty when there is none. */
export function weekText(flags?: readonly number[] | null): string {
  const days = [..."一二三四五六日"].filter((_, day) => flags?.[day] === 1);
  return days.length > 0 ? `周${days.join("、")}` : "";
}
