import { fieldsOf, textIn } from "../../input";
import { page, refuse } from "../../reply";
import { route } from "../../route";
import { deviceRow } from "../../views/device";
import { deviceHealth, deviceProperty } from "../../views/deviceProperty";
import type { Device } from "../../world/devices";
import { nearestCounty } from "../../world/regions";
import { holdsRole } from "../../world/users";
import { readableDevice, settableDevice } from "./readable";

export const deviceDetailRoutes = [
  route("GET /device/config/pro/out/:device_id/:device_type", (call) =>
    deviceProperty(call.world, call.user, readableDevice(call, call.params.device_id)),
  ),

  route("GET /device/common/healthy/:device_id/:device_type", (call) =>
    deviceHealth(call.world, readableDevice(call, call.params.device_id), call.now),
  ),

  route("GET /device/config/gateway/node/list/:gateway_id/:node_type", (call) => {
    const { world, user, params, query } = call;
    const { device_id } = readableDevice(call, params.gateway_id);
    const nodes = world.devicesWhere(
      (node) => node.gateway_id === device_id && String(node.device_type) === params.node_type,
    );
    return page(
      nodes.map((node) => deviceRow(world, user, node)),
      query,
    );
  }),

  route("POST /device/config/name/:device_id/:device_type", (call) => {
    settableDevice(call, call.params.device_id).name = textIn(call.query, "name");
  }),

  route("POST /device/common/location/address/refresh/:device_id/:device_type", (call) => {
    const device = settableDevice(call, call.params.device_id);
    if (device.gps_x === null || device.gps_y === null) refuse(400, "设备还没有位置");
    device.region_id = nearestCounty({ lon: device.gps_x, lat: device.gps_y }).region_id;
  }),

  route("POST /device/common/environment/location/image", (call) => {
    const { device_id, environment_location_image } = fieldsOf<Device>(call.body);
    if (typeof environment_location_image !== "string") refuse(400, "相片格式错误");
    settableDevice(call, device_id).environment_location_image = environment_location_image;
  }),

  route("PUT /device/back/admin/device/platform/qa/:device_id/:device_type", (call) => {
    if (!holdsRole(call.user, "ROLE_ADMIN_")) refuse(403, "权限不足");
    const { platform_status = -1, start_qa_time, qa_time_period } = fieldsOf<Device>(call.body);
    if (![0, 1, 2].includes(platform_status)) refuse(400, "平台状态错误");
    Object.assign(call.world.device(call.params.device_id), { platform_status, start_qa_time, qa_time_period });
  }),
];
