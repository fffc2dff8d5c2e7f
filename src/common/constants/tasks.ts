import type { PictureKey } from "@/assets";

// The `status` of a farm task.
export const TASK_STATUS_DELAY = 1;
export const TASK_STATUS_FINISH = 2;
export const TASK_STATUS_CANCEL = 5;
export const TASK_STATUS_PENDING = 6;

export const TASK_STATUS_ICON: Record<number, PictureKey> = {
  [TASK_STATUS_DELAY]: "StatusPending",
  [TASK_STATUS_FINISH]: "StatusFinish",
  [TASK_STATUS_CANCEL]: "StatusCancel",
  [TASK_STATUS_PENDING]: "StatusPending",
};

/** A delayed task has no colour. */
export const TASK_STATUS_COLOR: Record<number, string> = {
  [TASK_STATUS_FINISH]: "#00A6ED",
  [TASK_STATUS_CANCEL]: "#F6511D",
  [TASK_STATUS_PENDING]: "#92C41D",
};

/** The kinds of record on a task's timeline. */
export const TASK_ACTION_TYPE = {
  CREATE: 0,
  DELAY: 1,
  CANCEL: 2,
  NOTIFICATION: 3,
  ADMIN_FEEDBACK: 4,
  FINISHED_FEEDBACK: 5,
  EMP_FEEDBACK: 6,
  MESSAGE: 7,
  RECOVER: 8,
} as const;

export const TASK_FEEDBACK_TYPE = { ORDINARY: 1, FINISH: 2 } as const;

/** What a production plan spends money on. */
export const PROD_COST_TYPE = { INPUTS: 1, MACHINE: 2, WORKER_SALARY: 3, LAND_RENT: 4 } as const;

export const PROD_COST_TYPE_TXT: Record<number, string> = {
  [PROD_COST_TYPE.INPUTS]: "投入品",
  [PROD_COST_TYPE.MACHINE]: "农机",
  [PROD_COST_TYPE.WORKER_SALARY]: "人工",
  [PROD_COST_TYPE.LAND_RENT]: "土地租金",
};
