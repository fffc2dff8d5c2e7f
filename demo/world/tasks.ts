import { cropOfLand } from "./lands";
import { inTurn, range, tableOf } from "./lists";
import type { Setting } from "./setting";
import { seedTimeline, type TaskWithTimeline } from "./taskTimelines";
import { HOUR } from "./time";
import { MAIN_USER, NEIGHBOUR } from "./users";

export const TASK_STATUS = { delayed: 1, finished: 2, void: 5, pending: 6 } as const;

export interface Task extends TaskWithTimeline {
  farm_id: string;
  farm_plan_id: string;
  name: string;
  work_content: string;
  /** Whose lists show it. */
  assigned_to: string[];
  status: number;
  start: number;
  end: number;
}

const JOBS = [
  ["追肥", "每亩施复合肥15公斤，施后浇透水"],
  ["除草", "行间人工除草，不要伤根"],
  ["滴灌检修", "冲洗过滤器，更换堵塞的滴头"],
  ["病虫害防治", "傍晚喷药，戴好口罩和手套"],
  ["采收", "上午十点前采完，分级装筐"],
] as const;

const CREWS = [["2", "7"], ["10"], [], ["11", "12", "13"]];

function statusOf(n: number) {
  if (n <= 35) return TASK_STATUS.pending;
  return n <= 55 ? TASK_STATUS.finished : TASK_STATUS.void;
}

const SPECIAL: Record<number, Partial<Task>> = {
  2: { workers: [] },
  3: { notified: true },
  66: { farm_id: "F5", farm_plan_id: "J2", principal_id: MAIN_USER, status: TASK_STATUS.pending },
  67: { farm_id: "F5", farm_plan_id: "J2", principal_id: NEIGHBOUR, status: TASK_STATUS.pending },
};

function newTask(world: Setting, n: number): Task {
  const [job, work_content] = inTurn(JOBS, n - 1);
  const land = ((n - 1) % 18) + 1;
  const crew = [MAIN_USER, ...(n <= 65 ? inTurn(CREWS, n - 1) : [])];
  const task: Task = {
    id: `T${n}`,
    farm_id: "F1",
    farm_plan_id: "J1",
    name: `${land}号${cropOfLand(land)}地${job}`,
    work_content,
    principal_id: n <= 8 ? MAIN_USER : "2",
    assigned_to: crew,
    workers: crew,
    status: statusOf(n),
    notified: false,
    start: world.day(-((n - 1) % 3)) + 8 * HOUR,
    end: world.day(1 + (n % 2)) + 18 * HOUR,
    log: [],
    feedbacks: [],
    ...SPECIAL[n],
  };
  seedTimeline(world, task, task.status === TASK_STATUS.finished, task.status === TASK_STATUS.void);
  return task;
}

export const seedTasks = (world: Setting) =>
  tableOf(
    range(1, 67).map((n) => newTask(world, n)),
    (task) => task.id,
  );
