import { fieldsOf, numberIn, textIn } from "../../input";
import { tell } from "../../news";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { TASK_STATUS, type Task } from "../../world/tasks";
import { addFeedback, type Feedback, type LogEntry } from "../../world/taskTimelines";
import { DAY, parseMoment } from "../../world/time";
import { visibleTask } from "./visibleTask";

/** The task, for its farm's owner and for who is in charge; with `status`, only while it is in that one. */
function taskToChange(call: Call<"task_id">, status?: number) {
  const { world, user } = call;
  const task = visibleTask(call);
  if (task.principal_id !== user.user_id && world.relation(user, world.farm(task.farm_id)) !== 1)
    refuse(403, "权限不足");
  return status === undefined || task.status === status ? task : refuse(400, "任务状态已改变，请刷新");
}

function record({ user, now }: Call, task: Task, action: LogEntry["action"], extra?: object) {
  task.log.push({ action, user_id: user.user_id, time: now, extra });
}

const reasonIn = ({ query }: Call) => query.get("reason") ?? refuse(400, "缺少参数 reason");

const move = (action: LogEntry["action"], from: number, to: number) => (call: Call<"task_id">) => {
  const task = taskToChange(call, from);
  record(call, task, action, { reason: reasonIn(call) });
  task.status = to;
};

export const taskActionRoutes = [
  route("PUT /farm/plan/item/distribute/:task_id/:farm_id", (call) => {
    const task = taskToChange(call, TASK_STATUS.pending);
    const start = parseMoment(textIn(call.query, "start_time"));
    const end = parseMoment(textIn(call.query, "end_time"));
    if (!(start < end)) refuse(400, "结束时间必须大于开始时间");
    Object.assign(task, { start, end, notified: true });
    record(call, task, "notify");

    const about = { item_id: task.id, farm_plan_id: task.farm_plan_id, farm_id: task.farm_id };
    call.demo.later(() =>
      tell(call.demo, task.workers, { kind: "task", message: `您有一个新任务：${task.name}`, about }),
    );
  }),

  route("PUT /farm/plan/item/delay/:farm_id/:plan_id/:task_id", (call) => {
    const task = taskToChange(call, TASK_STATUS.pending);
    const days = numberIn(call.query, "days");
    if (!Number.isInteger(days) || days < 1 || days > 3650) refuse(400, "推迟天数错误");
    record(call, task, "delay", { days, reason: reasonIn(call) });
    task.start += days * DAY;
    task.end += days * DAY;
  }),

  route("PUT /farm/plan/item/cancel/:farm_id/:plan_id/:task_id", move("cancel", TASK_STATUS.pending, TASK_STATUS.void)),

  route(
    "PUT /farm/plan/item/recover/:farm_id/:plan_id/:task_id",
    move("recover", TASK_STATUS.void, TASK_STATUS.pending),
  ),

  route("DELETE /farm/plan/item/:task_id", (call) => {
    call.world.tasks.delete(taskToChange(call).id);
  }),

  route("POST /farm/plan/item/message/:task_id", (call) => {
    const task = visibleTask(call);
    const { content } = fieldsOf<{ content: string }>(call.body);
    record(call, task, "message", { content: content || refuse(400, "内容不能为空") });
  }),

  route("POST /farm/plan/item/feedback/:farm_id/:task_id", (call) => {
    const task = taskToChange(call, TASK_STATUS.pending);
    const {
      staff_num = 0,
      image_url_list = [],
      emp_appraise = [],
      hour_num,
      pre_hour_price,
      remark,
    } = fieldsOf<Feedback>(call.body);
    if (!(staff_num > 0)) refuse(400, "工人数量错误");
    const fields = { staff_num, image_url_list, emp_appraise, hour_num, pre_hour_price, remark };
    addFeedback(task, call.now, { ...fields, user_id: call.user.user_id, feedback_type: 2 });
    task.status = TASK_STATUS.finished;
  }),
];
