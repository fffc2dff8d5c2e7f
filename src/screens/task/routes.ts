import type { RouteTable } from "@/common";
import type { ProductionOverviewRecord, ProductionRecord, TaskRecord } from "@/records";

type Rescheduled = (start_time: string, end_time: string) => void;

interface Params {
  TaskList: { type?: "assigned" | "incharge"; status?: "pending" | "finish" } | undefined;
  TaskDetail: {
    taskInfo: TaskRecord;
    /** The task's farm. Without it, here and below, the one that is current at opening. */
    farmID?: string;
    deleteCallback?: () => void;
    notifyCallback?: Rescheduled;
    delayCallback?: Rescheduled;
    cancelCallback?: () => void;
    finishCallback?: () => void;
    recoveryCallback?: () => void;
  };
  TaskFinishCommit: { taskInfo: TaskRecord; farmID?: string; callback?: () => void };
  TaskFeedbackDetail: { feedbackID: string; farmID?: string };
  ProductionList: { type?: 0 | 1; stat: ProductionOverviewRecord };
  ProductionDetail: { productionInfo: ProductionRecord; farmID?: string };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const taskRoutes: RouteTable<Params> = {
  TaskList: { id: "one", load: () => import("./list/TaskList") },
  TaskDetail: { id: (p) => p.taskInfo.id, load: () => import("./detail/TaskDetail") },
  TaskFinishCommit: { kind: "overlay", id: (p) => p.taskInfo.id, load: () => import("./feedback/TaskFinishCommit") },
  TaskFeedbackDetail: { kind: "overlay", id: (p) => p.feedbackID, load: () => import("./feedback/TaskFeedbackDetail") },
  ProductionList: { id: "one", load: () => import("./production/ProductionList") },
  ProductionDetail: { id: (p) => p.productionInfo.id, load: () => import("./production/ProductionDetail") },
};
