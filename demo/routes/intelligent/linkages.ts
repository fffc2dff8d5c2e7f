import { fieldsOf, listOf, passes } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { World } from "../../world";
import { collectedTypes } from "../../world/collected";
import type { Linkage, LinkageThreshold } from "../../world/linkages";
import { settableDevice } from "../device/readable";

type Sent = Pick<Linkage, "name" | "status" | "last_time"> &
  Record<"control_device_list" | "collection_device_list" | "threshold_voList", unknown>;

/** A rule comes with the ids of its control devices and with `threshold_voList`. */
function sentRule(call: Call) {
  const sent = fieldsOf<Sent>(call.body);
  const control_ids = listOf(sent.control_device_list);
  const collect_ids = listOf<{ device_id: string }>(sent.collection_device_list).map(({ device_id }) => device_id);
  const thresholds = listOf<LinkageThreshold>(sent.threshold_voList);
  if ([control_ids, collect_ids, thresholds].some((list) => list.length === 0)) refuse(400, "联动内容不完整");
  for (const id of [...control_ids, ...collect_ids]) settableDevice(call, id);

  const name = sent.name || refuse(400, "联动名称不能为空");
  const last_time = Number(sent.last_time) > 0 ? Number(sent.last_time) : refuse(400, "持续时间错误");
  return { name, status: sent.status ? 1 : 0, last_time, control_ids, collect_ids, thresholds };
}

/** It goes back with a JSON text for each control device and with `threshold_list`. */
function ruleRow(world: World, { control_ids, collect_ids, thresholds, owner_id: _, ...rule }: Linkage) {
  return {
    ...rule,
    control_device_list: control_ids.map((id) => {
      const { device_id, device_type, name } = world.device(id);
      return JSON.stringify({ device_id, device_type, name });
    }),
    collection_device_list: collect_ids.map((id) => {
      const device = world.device(id);
      const { device_id, device_type, name: device_name } = device;
      return { device_id, device_type, device_name, collection_data_type_list: collectedTypes(world, device) };
    }),
    threshold_list: thresholds,
  };
}

function ownRule({ world, user, params }: Call<"id">) {
  const rule = world.linkages.get(params.id) ?? refuse(404, "联动不存在");
  return rule.owner_id === user.user_id ? rule : refuse(403, "权限不足");
}

export const linkageRoutes = [
  route("GET /intelligent/linkage/config/list", ({ world, user }) =>
    [...world.linkages.values()].filter((rule) => rule.owner_id === user.user_id).map((rule) => ruleRow(world, rule)),
  ),

  route("POST /intelligent/linkage/config", (call) => {
    const fields = sentRule(call);
    const id = call.world.newId("K");
    call.world.linkages.set(id, { id, owner_id: call.user.user_id, ...fields });
    return id;
  }),

  route("PUT /intelligent/linkage/config/:id", (call) => {
    Object.assign(ownRule(call), sentRule(call));
  }),

  route("DELETE /intelligent/linkage/config/:id", (call) => {
    call.world.linkages.delete(ownRule(call).id);
  }),

  route("GET /intelligent/linkage/log", ({ world, user, query }) => {
    const entries = world.linkageLog.filter(
      ({ config_id }) =>
        world.linkages.get(config_id)?.owner_id === user.user_id && passes(query, "config_id", config_id),
    );
    return page(entries, query);
  }),
];
