import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { Constants, request, rowsOf, silently, useLoad } from "@/common";
import type { TaskRecord } from "@/records";
import { fetchTask } from "../requests";

/** A task and its timeline. What is known of the task stays until the server tells something better. */
export function useTask(given: TaskRecord, farmID: string | undefined) {
  const [task, setTask] = useState(given);
  const timeline = useLoad(() => request("getTaskLog", { path: [given.id] }));
  const detail = useLoad(() => fetchTask(farmID, given), { query: farmID, onError: silently });

  useLayoutEffect(() => {
    if (detail.data?.id) setTask(detail.data);
  }, [detail.data]);

  const refresh = () => Promise.all([timeline.reload(), detail.reload()]);

  // A notification about a task that is already open returns to its page, and means that there is news.
  const opened = useRef(given);
  useEffect(() => {
    if (opened.current === given) return;
    opened.current = given;
    void refresh();
  });

  return {
    task,
    /** The task's load, while nothing but its ids is known. */
    awaited: task.name === undefined ? { ...detail, reload: refresh } : undefined,
    timeline: { ...timeline, data: timeline.data && rowsOf(timeline.data) },
    refresh,
    markFinished: () => setTask((known) => ({ ...known, status: Constants.TASK_STATUS_FINISH })),
  };
}
