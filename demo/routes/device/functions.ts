import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { type Device, isNode, TYPE } from "../../world/devices";
import { CATALOG } from "../../world/sensorCatalog";
import type { SensorConfig } from "../../world/sensors";
import { readableDevice, settableDevice } from "./readable";
import { report } from "./report";

const IN_EFFECT = 2;

const functionsOf = (call: Call<"node_id">) =>
  call.world.functions.get(readableDevice(call, call.params.node_id).device_id) ?? [];

const catalogOf = (classId: string) => CATALOG[classId] ?? refuse(404, "功能分类不存在");

/** The list takes the place of all that the device had; a function without an id is a new one. */
function replaceFunctions({ world, now }: Call, device: Device, list: unknown) {
  const catalog = catalogOf(isNode(device) ? "1" : "2");
  const functions = listOf<SensorConfig>(list).map((sent) => {
    const { id, sensor_id, config_name } = fieldsOf<SensorConfig>(sent);
    if (!config_name) refuse(400, "功能名称不能为空");
    if (!catalog.some((entry) => entry.id === sensor_id)) refuse(400, "功能类型不存在");
    return { ...sent, id: id ?? world.newId("U") };
  });
  world.functions.set(device.device_id, functions);
  Object.assign(device, { config_status: IN_EFFECT, config_update_time: now });
}

export const functionRoutes = [
  route("GET /device/config/node/function/config/list/:node_id", functionsOf),
  route("GET /device/config/node/function/config/list/:gate_id/:node_id", functionsOf),
  route("GET /device/config/node/all/config/list/:gate_id/:node_id", (call) => ({
    sensor_config_list: functionsOf(call),
  })),

  route("GET /device/back/admin/sensor/list/:class_id", ({ params }) => catalogOf(params.class_id)),

  route("GET /device/back/admin/sensor/detail/:version/:class_id", ({ params }) =>
    catalogOf(params.class_id).find(({ function_type }) => `S${function_type}` === params.version),
  ),

  route("POST /device/config/sensor/config", (call) => {
    const sent = fieldsOf<{ gate_id: string; node_id: string; sensor_config_dto: unknown }>(call.body);
    const node = settableDevice(call, sent.node_id);
    if (!isNode(node) || node.gateway_id !== sent.gate_id) refuse(400, "节点不在该网关下");
    replaceFunctions(call, node, sent.sensor_config_dto);
    call.demo.later(() =>
      report(call, node, { code: 2, node_id: node.device_id, gateway_id: node.gateway_id, status: 1 }),
    );
  }),

  route("POST /device/camera/config/sensor/config", (call) => {
    const sent = fieldsOf<{ device_id: string; sensor_config_dto: unknown }>(call.body);
    const unit = settableDevice(call, sent.device_id);
    if (unit.device_type !== TYPE.cameraUnit) refuse(400, "该设备不能配置功能");
    replaceFunctions(call, unit, sent.sensor_config_dto);
  }),
];
