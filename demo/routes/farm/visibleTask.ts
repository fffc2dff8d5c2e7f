import { refuse } from "../../reply";
import type { Call } from "../../route";

/** The task that the path names, for the staff of its farm. A farm or a plan in the path must be the task's own. */
export function visibleTask({ world, user, params }: Call<"task_id">) {
  const task = world.tasks.get(params.task_id) ?? refuse(404, "任务不存在");
  const { farm_id = task.farm_id, plan_id = task.farm_plan_id }: Partial<Record<string, string>> = params;
  if (farm_id !== task.farm_id || plan_id !== task.farm_plan_id) refuse(404, "任务不存在");
  return world.mayManage(user, task.farm_id) ? task : refuse(403, "权限不足");
}
