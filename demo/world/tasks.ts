import { range, tableOf } from "./lists";
import { MAIN_USER, NEIGHBOUR } from "./users";

export const TASK_STATUS = { delayed: 1, finished: 2, void: 5, pending: 6 } as const;

export interface Task {
  id: string;
  farm_id: string;
  /** Who is in charge. */
  principal_id: string;
  assigned_to: string[];
  status: number;
}

function statusOf(n: number) {
  if (n <= 35) return TASK_STATUS.pending;
  return n <= 55 ? TASK_STATUS.finished : TASK_STATUS.void;
}

const newTask = (n: number, fields: Pick<Task, "farm_id" | "principal_id" | "status">): Task => ({
  id: `T${n}`,
  assigned_to: [MAIN_USER],
  ...fields,
});

export function seedTasks(): Map<string, Task> {
  const tasks = [
    ...range(1, 65).map((n) =>
      newTask(n, { farm_id: "F1", principal_id: n <= 8 ? MAIN_USER : "2", status: statusOf(n) }),
    ),
    newTask(66, { farm_id: "F5", principal_id: MAIN_USER, status: TASK_STATUS.pending }),
    newTask(67, { farm_id: "F5", principal_id: NEIGHBOUR, status: TASK_STATUS.pending }),
  ];
  return tableOf(tasks, (task) => task.id);
}
