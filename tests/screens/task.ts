import { type Row, row } from "./row";

const taskInfo = { id: "T1", farm_plan_id: "J1" };
const worker_list = [{ user_id: "2", nick_name: "阿麦" }];
const stat = { production_count: 48, production_un_collected_count: 45, production_collected_count: 3 };
const productionInfo = {
  id: "P1",
  production_name: "1号地番茄第一批",
  growth_days: 20,
  distance_harvest_days: 100,
  production_total_cost: 6820.5,
  expected_earnings: 52000,
};

export const task: Row[] = [
  row("TaskList", { shows: "1号番茄地追肥" }),
  row("TaskDetail", { shows: "东头三垄已经施完了。", params: { taskInfo } }),
  row("TaskDetail", { variant: "void", shows: "恢复", params: { taskInfo: { ...taskInfo, id: "T56" } } }),
  row("TaskFinishCommit", { shows: "完成反馈", params: { taskInfo: { ...taskInfo, worker_list } } }),
  row("TaskFeedbackDetail", { shows: "已按要求完成，工具已归还。", params: { feedbackID: "T36-F1" } }),
  row("ProductionList", { shows: "1号地番茄第一批", params: { stat } }),
  row("ProductionDetail", { shows: "逐点查看开销成本统计", params: { productionInfo } }),
];
