import { emitIfDone, request, write } from "@/common";
import type { TaskRecord } from "@/records";

export const deleteTask = ({ id }: TaskRecord) => emitIfDone("taskChanged", write(request("delTask", { path: [id] })));

export const fetchTask = (farmID: string | undefined, { id, farm_plan_id }: TaskRecord) =>
  request("getTaskDetail", { path: [farmID, farm_plan_id, id] });
