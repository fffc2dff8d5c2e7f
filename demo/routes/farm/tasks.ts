import { route } from "../../route";
import { TASK_STATUS, type Task } from "../../world/tasks";

const count = (tasks: Task[], ...statuses: number[]) => tasks.filter((task) => statuses.includes(task.status)).length;

export const taskRoutes = [
  route("GET /farm/v2/first/page/app/today/item/total/:farm_id", ({ world, user, params }) => {
    const { id } = world.farm(params.farm_id);
    const tasks = [...world.tasks.values()].filter((task) => task.farm_id === id);
    const inCharge = tasks.filter((task) => task.principal_id === user.user_id);
    const assigned = tasks.filter((task) => task.assigned_to.includes(user.user_id));
    return {
      backlog_count_as_principal: count(inCharge, TASK_STATUS.pending, TASK_STATUS.delayed),
      finished_count_as_principal: count(inCharge, TASK_STATUS.finished),
      backlog_count_as_worker: count(assigned, TASK_STATUS.pending, TASK_STATUS.delayed),
      finished_count_as_worker: count(assigned, TASK_STATUS.finished),
    };
  }),
];
