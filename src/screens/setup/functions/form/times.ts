import { Utils } from "@/common";

type Count = number | null | undefined;

/** A time of day; nothing while either part is missing. */
export const clockOf = (hour: Count, minute: Count) =>
  Utils.isEmpty(hour) || Utils.isEmpty(minute) ? undefined : { hour: Number(hour), minute: Number(minute) };

export const hoursAndMinutes = (minutes: number): [number, number] => [Math.floor(minutes / 60), minutes % 60];

/** Such as "30分钟" and "1小时0分钟"; empty for no time at all. */
export function formatDuration(duration: Count): string {
  if (!duration) return "";
  const [hours, minutes] = hoursAndMinutes(duration);
  return `${hours > 0 ? `${hours}小时` : ""}${minutes}分钟`;
}

/** Such as "0小时30分"; empty for none. */
export function formatInterval(interval: Count): string {
  if (!interval) return "";
  const [hours, minutes] = hoursAndMinutes(interval);
  return `${hours}小时${minutes}分`;
}
