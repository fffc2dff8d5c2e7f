import { Constants } from "@/common";
import type { TaskRecord } from "@/records";

const NOTIFY = { title: "通知", dialog: "notify", tone: "textGreen" } as const;
const DELAY = { title: "推迟", dialog: "delay", tone: "warning" } as const;
const CANCEL = { title: "作废", dialog: "cancel", tone: "danger" } as const;
const DELETE = { title: "删除", dialog: "delete", tone: "textGrey" } as const;

/** What the sheet behind "更多" offers for a task. */
export function moreActions({ status, notification_flag }: TaskRecord) {
  if (status !== Constants.TASK_STATUS_PENDING) return [DELETE];
  return [...(notification_flag === 1 ? [] : [NOTIFY]), DELAY, CANCEL, DELETE];
}
