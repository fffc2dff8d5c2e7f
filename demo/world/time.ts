// Moments are epoch seconds; days and hours are those of the process's time zone.
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const dateOf = (moment: number) => new Date(moment * 1000);
const twoDigits = (value: number) => String(value).padStart(2, "0");

/** Midnight of a moment's day, or of a day so many later. */
export function startOfDay(moment: number, daysLater = 0) {
  const date = dateOf(moment);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater).getTime() / 1000;
}

export function startOfMonth(moment: number, monthsLater = 0) {
  const date = dateOf(moment);
  return new Date(date.getFullYear(), date.getMonth() + monthsLater).getTime() / 1000;
}

/** Seconds to add to a moment to get the local time. */
export const zoneOffset = (moment: number) => -dateOf(moment).getTimezoneOffset() * MINUTE;

/** "2025-05-07" */
export function dateText(moment: number) {
  const date = dateOf(moment);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/** "2025-05-07 09:30:00" */
export const timeText = (moment: number) => `${dateText(moment)} ${dateOf(moment).toTimeString().slice(0, 8)}`;

/** Reads epoch seconds, milliseconds or a local text from "2025-05" to "2025/05/07 09:30:00"; NaN for anything else. */
export function parseMoment(text: string) {
  if (/^\d{12,}$/.test(text)) return Math.floor(Number(text) / 1000);
  if (/^\d{9,}(\.\d+)?$/.test(text)) return Math.floor(Number(text));
  if (!/^\d{4}([-/ T:]\d{1,2}){1,5}$/.test(text)) return Number.NaN;
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = text.split(/\D/).map(Number);
  return new Date(year, month - 1, day, hour, minute, second).getTime() / 1000;
}
