import type { ResultRecord, TaskRecord } from "@/records";
import { postponed } from "../task";

const MOVED_OTHERWISE = { code: 409, msg: "任务时间已有变动，请查看后再推迟" };

/**
 * A delay that may be tried again. Each one that arrives adds its days, also when its answer is lost,
 * so a further try first looks where the task stands.
 */
export function delayOnce(
  task: TaskRecord,
  days: number,
  send: () => Promise<ResultRecord>,
  look: () => Promise<ResultRecord<TaskRecord>>,
) {
  let tried = false;
  return async (): Promise<ResultRecord> => {
    if (!tried) {
      tried = true;
      return send();
    }
    const now = await look();
    if (now.code !== 200) return now;
    const start = now.data?.start_time;
    if (start && start === task.start_time) return send();
    return start === postponed(task.start_time, days) ? now : MOVED_OTHERWISE;
  };
}
