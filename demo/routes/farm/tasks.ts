import { textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { World } from "../../world";
import { TASK_STATUS, type Task } from "../../world/tasks";
import { ACTIONS } from "../../world/taskTimelines";
import { timeText } from "../../world/time";
import { managedFarm } from "./managed";
import { visibleTask } from "./visibleTask";

const count = (tasks: Task[], ...statuses: number[]) => tasks.filter((task) => statuses.includes(task.status)).length;

const IN_CHARGE = "1";

function tasksOf({ world, user }: Call, farm_id: string) {
  const tasks = [...world.tasks.values()].filter((task) => task.farm_id === farm_id);
  return {
    all: tasks,
    inCharge: tasks.filter((task) => task.principal_id === user.user_id),
    assigned: tasks.filter((task) => task.assigned_to.includes(user.user_id)),
  };
}

const nameOf = (world: World, user_id: string) => world.users.get(user_id)?.nick_name;

const taskRow = ({ world, user }: Call, task: Task) => ({
  id: task.id,
  farm_plan_id: task.farm_plan_id,
  name: task.name,
  status: task.status,
  start_time: timeText(task.start).slice(0, 16),
  end_time: timeText(task.end).slice(0, 16),
  work_content: task.work_content,
  worker_list: task.workers.map((user_id) => ({ user_id, nick_name: nameOf(world, user_id) })),
  notification_flag: Number(task.notified),
  is_plan_principal: task.principal_id === user.user_id,
});

export const taskRoutes = [
  route("GET /farm/v2/first/page/app/today/item/total/:farm_id", (call) => {
    const { inCharge, assigned } = tasksOf(call, call.world.farm(call.params.farm_id).id);
    return {
      backlog_count_as_principal: count(inCharge, TASK_STATUS.pending, TASK_STATUS.delayed),
      finished_count_as_principal: count(inCharge, TASK_STATUS.finished),
      backlog_count_as_worker: count(assigned, TASK_STATUS.pending, TASK_STATUS.delayed),
      finished_count_as_worker: count(assigned, TASK_STATUS.finished),
    };
  }),

  route("GET /farm/plan/item/today/list/:farm_id/:item_type", (call) => {
    const { inCharge, assigned } = tasksOf(call, managedFarm(call).id);
    const statuses = textIn(call.query, "statusStr").split("-").map(Number);
    const tasks = (call.params.item_type === IN_CHARGE ? inCharge : assigned).filter(({ status }) =>
      statuses.includes(status),
    );
    return page(
      tasks.map((task) => taskRow(call, task)),
      call.query,
    );
  }),

  route("GET /farm/plan/item/detail/:farm_id/:plan_id/:task_id", (call) => taskRow(call, visibleTask(call))),

  route("GET /farm/plan/item/log/list/:task_id", (call) => {
    const task = visibleTask(call);
    const records = task.log.map(({ action, user_id, time, extra }, index) => ({
      id: `${task.id}-${index + 1}`,
      item_id: task.id,
      item_name: task.name,
      action_type: ACTIONS[action][0],
      operator: nameOf(call.world, user_id),
      operator_id: user_id,
      head_picture: call.world.users.get(user_id)?.head_picture,
      operator_time: time,
      operator_desc: ACTIONS[action][1],
      extra_parameter: JSON.stringify(extra),
    }));
    return records.reverse();
  }),

  route("GET /farm/plan/item/feedback/detail/:farm_id/:feedback_id", (call) => {
    const feedbacks = tasksOf(call, managedFarm(call).id).all.flatMap((task) => task.feedbacks);
    const { user_id, image_url_list, emp_appraise, ...unchanged } =
      feedbacks.find(({ id }) => id === call.params.feedback_id) ?? refuse(404, "反馈不存在");
    return {
      ...unchanged,
      creator: nameOf(call.world, user_id),
      image_list: image_url_list,
      emp_appraise_list: emp_appraise.map((entry) => ({ ...entry, nick_name: nameOf(call.world, entry.user_id) })),
    };
  }),
];
