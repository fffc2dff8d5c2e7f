import { Constants, daysAfter, parseDate, rowsOf, Utils } from "@/common";
import type { TaskRecord } from "@/records";

const STATUS_WORDS: Record<number, string> = {
  [Constants.TASK_STATUS_PENDING]: "待办",
  [Constants.TASK_STATUS_FINISH]: "已完成",
  [Constants.TASK_STATUS_CANCEL]: "已作废",
};

/** A delayed task has no word. */
export const statusWord = (status = 0) => STATUS_WORDS[status] ?? "";

export const statusIcon = (status = 0) => Constants.TASK_STATUS_ICON[status] ?? "StatusPending";

export const workerNames = ({ worker_list }: TaskRecord) =>
  rowsOf(worker_list)
    .flatMap(({ nick_name }) => nick_name || [])
    .join("、");

/** "05-01 08:00 ~ 05-03 18:00" */
export const timeRange = ({ start_time, end_time }: TaskRecord) =>
  [start_time, end_time].map((time) => String(time ?? "").slice(5)).join(" ~ ");

/** A task's time so many days later. One that cannot be read stays as it is. */
export function postponed(time: string | undefined, days: number): string {
  const date = parseDate(time);
  return date ? Utils.parseTime(daysAfter(date, days), "{y}-{m}-{d} {h}:{i}") : (time ?? "");
}
