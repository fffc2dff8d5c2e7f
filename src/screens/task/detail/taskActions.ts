import { emitIfDone, type ParamsOf, type Query, request, toast, writeOrAsk } from "@/common";
import type { ResultRecord, TaskRecord } from "@/records";
import { deleteTask, fetchTask } from "../requests";
import { postponed } from "../task";
import { delayOnce } from "./delayOnce";

interface Setting {
  /** Holds the task's ids, and the callbacks of the list that opened it. */
  params: ParamsOf<"TaskDetail">;
  task: TaskRecord;
  farmID: string | undefined;
  refresh: () => unknown;
  close: () => void;
}

/** What the confirmed dialogs of a task do. After a refusal nothing is refreshed and the list hears nothing. */
export function taskActions({ params, task, farmID, refresh, close }: Setting) {
  const { id, farm_plan_id } = params.taskInfo;

  const put =
    (
      endpoint: "notifyTask" | "delayTask" | "cancelTask" | "recoveryTask",
      query: Query,
      path = [farmID, farm_plan_id, id],
    ) =>
    () =>
      request(endpoint, { path, query });

  const change = async (send: () => Promise<ResultRecord>) => {
    const changed = await emitIfDone("taskChanged", writeOrAsk(send));
    if (changed) refresh();
    return changed;
  };

  return {
    async onNotifyConfirm({ start_time = "", end_time = "" }: TaskRecord) {
      // This address alone names the task before the farm.
      if (await change(put("notifyTask", { start_time, end_time }, [id, farmID])))
        params.notifyCallback?.(start_time, end_time);
    },
    async onDelayConfirm(days: number, reason: string) {
      if (!Number.isInteger(days) || days <= 0) return toast("推迟天数必须为大于0的整数");
      const look = () => fetchTask(farmID, params.taskInfo);
      if (await change(delayOnce(task, days, put("delayTask", { days, reason }), look)))
        params.delayCallback?.(postponed(task.start_time, days), postponed(task.end_time, days));
    },
    async onCancelConfirm(reason: string) {
      if (await change(put("cancelTask", { reason }))) params.cancelCallback?.();
    },
    async onRecoveryConfirm(reason: string) {
      if (await change(put("recoveryTask", { reason }))) params.recoveryCallback?.();
    },
    async onDeleteConfirm() {
      if (!(await deleteTask(params.taskInfo))) return;
      params.deleteCallback?.();
      close();
    },
  };
}
