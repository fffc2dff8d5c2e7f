import type { ResultRecord, TaskRecord } from "@/records";
import { postponed } from "../task";

const MOVED_OTHERWISE = { code: 409, msg: "任务时间已有变动，请查看后再推迟" };

/**
 * Each delay that arrives adds its days, also when its answer is lost. So the task is looked at before each one:
 * whoever tries again, or sees an old date, delays it by no more than they mean to.
 */
export const delayOnce =
  (task: TaskRecord, days: number, send: () => Promise<ResultRecord>, look: () => Promise<ResultRecord<TaskRecord>>) =>
  async (): Promise<ResultRecord> => {
    const now = await look();
    if (now.code !== 200) return now;
    const start = now.data?.start_time;
    if (start && start === task.start_time) return send();
    return start === postponed(task.start_time, days) ? now : MOVED_OTHERWISE;
  };
