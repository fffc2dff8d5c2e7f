import { range } from "./lists";
import type { Setting } from "./setting";
import { HOUR, MINUTE } from "./time";

/** Each action's `action_type` and the sentence that tells of it. */
export const ACTIONS = {
  create: [0, "创建了任务"],
  delay: [1, "推迟了任务"],
  cancel: [2, "作废了任务"],
  notify: [3, "通知了任务人员"],
  review: [4, "给出了意见"],
  finish: [5, "完成了任务"],
  report: [6, "反馈了进展"],
  message: [7, "发送了消息"],
  recover: [8, "恢复了任务"],
} as const;

export interface LogEntry {
  action: keyof typeof ACTIONS;
  user_id: string;
  time: number;
  extra?: object;
}

export interface Feedback {
  id: string;
  user_id: string;
  /** 1 ordinary, 2 finishing. */
  feedback_type: number;
  staff_num: number;
  hour_num?: number | null;
  pre_hour_price?: number | null;
  remark?: string;
  image_url_list: string[];
  emp_appraise: { user_id: string; mark: number; comment: string }[];
}

interface Timeline {
  /** Oldest first. */
  log: LogEntry[];
  feedbacks: Feedback[];
}

/** What a timeline needs to know of its task. */
export interface TaskWithTimeline extends Timeline {
  id: string;
  /** Who is in charge. */
  principal_id: string;
  /** Whom it names, and notifies. */
  workers: string[];
  notified: boolean;
}

/** Stores a feedback together with the record that leads to it. */
export function addFeedback(task: TaskWithTimeline, time: number, fields: Omit<Feedback, "id">) {
  const id = `${task.id}-F${task.feedbacks.length + 1}`;
  task.feedbacks.push({ ...fields, id });
  const action = fields.feedback_type === 2 ? "finish" : "report";
  task.log.push({ action, user_id: fields.user_id, time, extra: { feedback_id: id } });
}

const message = (type: string, detail: string) => ({ content: JSON.stringify({ type, detail }) });

const photos = (world: Setting, task: TaskWithTimeline, count: number) =>
  range(1, count).map((n) => world.media(`task-${task.id}-${n}.jpg`));

/** A task that has been through everything but its finish. */
function seedEventful(world: Setting, task: TaskWithTimeline) {
  const boss = task.principal_id;
  const at = (day: number, hour: number) => world.day(day) + hour * HOUR + 5 * MINUTE;
  task.log.push(
    { action: "cancel", user_id: boss, time: at(-4, 9), extra: { reason: "肥料未到货" } },
    { action: "recover", user_id: boss, time: at(-3, 14), extra: { reason: "肥料已入库" } },
    { action: "delay", user_id: boss, time: at(-2, 7), extra: { days: 2, reason: "连续降雨" } },
  );
  addFeedback(task, at(-1, 11), {
    user_id: "2",
    feedback_type: 1,
    staff_num: 2,
    remark: "肥料已运到地头。",
    image_url_list: photos(world, task, 2),
    emp_appraise: [],
  });
  task.log.push(
    { action: "review", user_id: boss, time: at(-1, 16), extra: { content: "东头长势偏弱，多施一些。" } },
    { action: "message", user_id: "7", time: world.today(0.8), extra: message("image", world.media("task-T1.jpg")) },
    { action: "message", user_id: "2", time: world.today(0.9), extra: message("text", "东头三垄已经施完了。") },
  );
}

/** Writes the past that has led to a task's state. T2 has none, and T36 more photos than a form takes. */
export function seedTimeline(world: Setting, task: TaskWithTimeline, finished: boolean, voided: boolean) {
  if (task.id === "T2") return;
  const user_id = task.principal_id;
  task.log.push({ action: "create", user_id, time: world.day(-5) + 9 * HOUR });
  if (task.id === "T1") seedEventful(world, task);
  if (task.notified) task.log.push({ action: "notify", user_id, time: world.today(0.5) });
  if (voided) task.log.push({ action: "cancel", user_id, time: world.today(0.5), extra: { reason: "计划调整" } });
  if (!finished) return;
  addFeedback(task, world.today(0.7), {
    user_id,
    feedback_type: 2,
    staff_num: task.workers.length,
    hour_num: 8,
    pre_hour_price: 20,
    remark: "已按要求完成，工具已归还。",
    image_url_list: photos(world, task, task.id === "T36" ? 7 : 2),
    emp_appraise: task.workers.map((id, index) => ({ user_id: id, mark: 5 - (index % 2), comment: "干活仔细" })),
  });
}
