import { daysAfter } from "@/common";
import { monthAndDay } from "../dayTexts";

export const UNITS = ["日", "周", "月", "年"] as const;
export type Unit = (typeof UNITS)[number];

export interface Period {
  unit: Unit;
  label: string;
  first: Date;
  last: Date;
}

const short = (day: Date) => `${day.getMonth() + 1}/${day.getDate()}`;

function stretch(unit: Unit, first: Date, last: Date): Period {
  return { unit, label: `今${unit}(${short(first)} - ${short(last)})`, first, last };
}

/** Month and year are those of the chosen day; the week always ends today. */
export function periodOf(unit: Unit, day: Date, now = new Date()): Period {
  const [year, month] = [day.getFullYear(), day.getMonth()];
  switch (unit) {
    case "日":
      return { unit, label: monthAndDay(day), first: day, last: day };
    case "周":
      return stretch(unit, daysAfter(now, -6), now);
    case "月":
      return stretch(unit, new Date(year, month, 1), new Date(year, month + 1, 0));
    case "年":
      return { unit, label: `今年${year}`, first: new Date(year, 0, 1), last: new Date(year, 11, 31) };
  }
}
