import { numberOf, Utils } from "@/common";

export type Moment = Record<"year" | "month" | "date" | "hour" | "minute", number>;

/** Takes from the clock each part that is not given; an hour or a minute of 0 is given. */
export function momentOf(given?: Partial<Moment> | null, now = new Date()): Moment {
  const part = (name: keyof Moment, present: number) => numberOf(given?.[name]) ?? present;
  return {
    year: part("year", now.getFullYear()),
    month: part("month", now.getMonth() + 1),
    date: part("date", now.getDate()),
    hour: part("hour", now.getHours()),
    minute: part("minute", now.getMinutes()),
  };
}

/** "2024-03-05 08:07" */
export const momentText = ({ year, month, date, hour, minute }: Moment) =>
  Utils.parseTime(new Date(year, month - 1, date, hour, minute), "{y}-{m}-{d} {h}:{i}");
