import { numberIn, passes } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow, latestDataInLists } from "../../views/device";
import { deviceProperty } from "../../views/deviceProperty";
import { isNode, positionOf, TYPE } from "../../world/devices";
import { putFirst } from "../../world/lists";
import { nearestCounty } from "../../world/regions";
import { holdsRole } from "../../world/users";

const UNDER_TEST = 1;

function labelled({ world, params }: Call<"device_id" | "device_type">) {
  const device = world.device(params.device_id);
  return String(device.device_type) === params.device_type ? device : refuse(404, "设备不存在");
}

function gatewayIn({ world, user, query }: Call) {
  const gateway = world.devices.get(query.get("parent_id") ?? "");
  if (gateway?.device_type !== TYPE.gateway) refuse(400, "节点需绑定到网关");
  return world.relation(user, gateway) === 0 ? refuse(403, "权限不足") : gateway;
}

/** Unlike everywhere else, the latitude comes as `gps_x`. */
function placeIn({ query }: Call) {
  if (!query.has("gps_x") || !query.has("gps_y")) return {};
  const point = { lat: numberIn(query, "gps_x"), lon: numberIn(query, "gps_y") };
  if (Math.abs(point.lat) > 90 || Math.abs(point.lon) > 180) refuse(400, "经纬度错误");
  return { ...positionOf(point), region_id: nearestCounty(point).region_id };
}

export const deviceBindingRoutes = [
  route("GET /device/config/scan/:device_id/:device_type", (call) => {
    const { version, name, sn, model_id, software_version } = deviceProperty(call.world, call.user, labelled(call));
    return { version, name, sn, model_id, software_version, hardware_version: `${version}.0` };
  }),

  route("POST /device/config/bind/:device_id/:device_type", (call) => {
    const device = labelled(call);
    if (device.owner_id !== null) refuse(400, "设备已被绑定");
    Object.assign(device, {
      gateway_id: isNode(device) ? gatewayIn(call).device_id : null,
      ...placeIn(call),
      name: call.query.get("device_name") || device.name,
      owner_id: call.user.user_id,
      status: "online",
      create_at: call.now,
    });
    putFirst(call.world.devices, device.device_id, device);
  }),

  route("GET /device/back/admin/device/test/device/list", ({ world, user, query, now }) => {
    if (!holdsRole(user, "ROLE_HARDWARE_")) refuse(403, "权限不足");
    const devices = world.devicesWhere(
      ({ platform_status, device_type, name }) =>
        platform_status === UNDER_TEST &&
        passes(query, "device_type", device_type) &&
        (name ?? "").includes(query.get("device_name") ?? ""),
    );
    const { data_list, ...paging } = page(devices, query);
    const rows = data_list.map((device) => ({
      ...deviceRow(world, user, device),
      latest_collection_data: latestDataInLists(world, device, now),
    }));
    return { data_list: rows, ...paging };
  }),
];
