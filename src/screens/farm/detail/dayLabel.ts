import { DAY, parseDate, Utils } from "@/common";

const NEAR_DAYS = ["今天", "明天"];

/** A day of the forecast as "5月07日今天", "5月08日明天" or "5月09日周日". */
export function dayLabel(date: string, now = new Date()): string {
  const day = parseDate(date);
  if (!day) return "";
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const ahead = Math.round((day.getTime() - today.getTime()) / DAY);
  return `${day.getMonth() + 1}月${Utils.parseTime(day, "{d}日")}${NEAR_DAYS[ahead] ?? Utils.parseTime(day, "周{a}")}`;
}
