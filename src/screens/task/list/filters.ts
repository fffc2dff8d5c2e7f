import type { ParamsOf } from "@/common";

export const ROLES = [
  { title: "指派给我", item_type: 2 },
  { title: "我负责的", item_type: 1 },
] as const;

export const TABS = [
  { title: "全部", statusStr: "2-5-6", icon: "TaskEmpty", tip: "请前往管理后台创建计划，方可显示对应任务。" },
  { title: "待办", statusStr: "6", icon: "PendingTaskEmpty", tip: "无待办状态的任务，请前往管理后台创建。" },
  { title: "已完成", statusStr: "2", icon: "FinishedTaskEmpty", tip: "无已完成状态的任务" },
  { title: "已作废", statusStr: "5", icon: "CancelTaskEmpty", tip: "无已作废状态的任务" },
] as const;

export type Role = (typeof ROLES)[number];

export const firstRole = ({ type }: ParamsOf<"TaskList">): Role => ROLES[type === "incharge" ? 1 : 0];

export const firstTab = ({ status }: ParamsOf<"TaskList">) => (status && { pending: 1, finish: 2 }[status]) || 0;
