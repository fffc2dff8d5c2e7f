import type { RouteTable } from "@/common";
import type { ProductionOverviewRecord, ProductionRecord, TaskRecord } from "@/records";

type Rescheduled = (start_time: string, end_time: string) => void;

interface Params {
  TaskList: { type?: "assigned" | "incharge"; status?: "pending" | "finish" } | undefined;
  TaskDetail: {
    taskInfo: TaskRecord;
    deleteCallback?: () => void;
    notifyCallback?: Rescheduled;
    delayCallback?: Rescheduled;
    cancelCallback?: () => void;
    finishCallback?: () => void;
    recoveryCallback?: () => void;
  };
  TaskFinishCommit: { taskInfo: TaskRecord; callback?: () => void };
  TaskFeedbackDetail: { feedbackID: string };
  ProductionList: { type?: 0 | 1; stat: ProductionOverviewRecord };
  ProductionDetail: { productionInfo: ProductionRecord };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const taskRoutes: RouteTable<Params> = {
  TaskList: { id: "one" },
  TaskDetail: { id: (p) => p.taskInfo.id },
  TaskFinishCommit: { kind: "overlay", id: (p) => p.taskInfo.id },
  TaskFeedbackDetail: { kind: "overlay", id: (p) => p.feedbackID },
  ProductionList: { id: "one" },
  ProductionDetail: { id: (p) => p.productionInfo.id },
};
