import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { GrowthReport } from "../../world/growthReports";

function ownReport({ world, user }: Call, id: string | undefined) {
  const report = world.growthReports.get(id ?? "") ?? refuse(404, "分析报告不存在");
  return report.user_id === user.user_id ? report : refuse(403, "权限不足");
}

function contentOf(body: unknown) {
  const {
    name,
    start_time,
    end_time = "",
    data_cycle_date_items = [],
    data_cycle_devices,
  } = fieldsOf<GrowthReport>(body);
  if (!name || !start_time || !data_cycle_devices?.length) refuse(400, "报告内容不完整");
  return { name, start_time, end_time, data_cycle_date_items, data_cycle_devices };
}

export const growthReportRoutes = [
  route("GET /data/data/cycle/list", ({ world, user }) =>
    [...world.growthReports.values()]
      .filter(({ user_id }) => user_id === user.user_id)
      .map(({ user_id: _, ...report }) => ({ ...report, farm_id: "" }))
      .reverse(),
  ),

  route("POST /data/data/cycle/add", ({ world, user, body }) => {
    const report = { ...contentOf(body), id: world.newId("A"), user_id: user.user_id };
    world.growthReports.set(report.id, report);
    return report.id;
  }),

  route("PUT /data/data/cycle/update", (call) => {
    Object.assign(ownReport(call, fieldsOf<GrowthReport>(call.body).id), contentOf(call.body));
  }),

  route("DELETE /data/data/cycle/delete/:id", (call) => {
    call.world.growthReports.delete(ownReport(call, call.params.id).id);
  }),
];
