import type { CalendarDay } from "@/common/overlays";
import { addDays } from "./days";

/** The first and the last day, which may be the same; empty while nothing is chosen. */
export type DayRange = readonly [] | readonly [first: CalendarDay, last: CalendarDay];

/** A day outside stretches the range, a day inside pulls in the nearer end, and a press on an end takes that day off. */
function adjustRange(start: CalendarDay, end: CalendarDay, pressed: CalendarDay): DayRange {
  const afterStart = pressed.timestamp - start.timestamp;
  const beforeEnd = end.timestamp - pressed.timestamp;
  if (afterStart < 0) return [pressed, end];
  if (beforeEnd < 0) return [start, pressed];
  if (afterStart === 0 && beforeEnd === 0) return [];
  if (afterStart === 0) return [addDays(start, 1), end];
  if (beforeEnd === 0) return [start, addDays(end, -1)];
  // The exact middle moves the start.
  return afterStart > beforeEnd ? [start, pressed] : [pressed, end];
}

/** The choice after a press on a day. */
export function pressDay([start, end]: DayRange, pressed: CalendarDay, single: boolean): DayRange {
  return single || !start || !end ? [pressed, pressed] : adjustRange(start, end, pressed);
}

/** The range between two days; empty when one is missing or they are the wrong way round. */
export const rangeOf = (start?: CalendarDay, end?: CalendarDay): DayRange =>
  start && end && start.timestamp <= end.timestamp ? [start, end] : [];

/** Whether the day lies between the limits, both included. A missing limit is none. */
export const isWithin = (day: CalendarDay, min = day, max = day) =>
  min.timestamp <= day.timestamp && day.timestamp <= max.timestamp;

/** How a day is marked as part of a range; nothing for a day outside it. */
export function periodMark(day: CalendarDay, [start, end]: DayRange) {
  if (!start || !end || !isWithin(day, start, end)) return undefined;
  return { startingDay: day.timestamp === start.timestamp, endingDay: day.timestamp === end.timestamp };
}
