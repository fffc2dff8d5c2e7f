// How messages and letters tell their time. Moments are epoch seconds; `now` is in milliseconds.
import { daysAfter, twoDigits, Utils } from "@/common";

type Moment = number | null | undefined;

const midnightOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);

/** "09:05", "昨天09:05", "3月7日 09:05", or for an earlier year "2021年3月7日 09:05". */
export function messageTime(moment: Moment, now = Date.now()): string {
  if (!moment) return "";
  const date = new Date(moment * 1000);
  const { timeStr } = Utils.formatDate(date);
  if (date.getTime() >= midnightOf(now)) return timeStr;
  if (date >= daysAfter(midnightOf(now), -1)) return `昨天${timeStr}`;
  const year = date.getFullYear() < new Date(now).getFullYear() ? `${date.getFullYear()}年` : "";
  return `${year}${date.getMonth() + 1}月${date.getDate()}日 ${timeStr}`;
}

const isOfToday = (moment: number, now: number) => midnightOf(moment * 1000) === midnightOf(now);

/** "09:05" for today, else "2021/03/07 09:05". */
export function letterTime(moment: Moment, now = Date.now()): string {
  if (!moment) return "";
  const { timeStr, fullDateWithoutSecond } = Utils.formatDate(new Date(moment * 1000));
  return isOfToday(moment, now) ? timeStr : fullDateWithoutSecond;
}

/** In seconds. */
const PAUSE = 120;

/** What stands above a letter after a pause, and above the oldest one unless it is of today; else nothing. */
export function timeHeader(moment: Moment, older: Moment, now = Date.now()): string {
  if (!moment) return "";
  const gap = moment - (older ?? moment);
  return gap > PAUSE || (gap === 0 && !isOfToday(moment, now)) ? letterTime(moment, now) : "";
}

/** A length of time in seconds as "05:09"; the minutes go on beyond 59. */
export const minutesAndSeconds = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;
