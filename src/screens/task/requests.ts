import { request } from "@/common";
import type { TaskRecord } from "@/records";

export const deleteTask = ({ id }: TaskRecord) => request("DELETE", "delTask", { path: [id] });
