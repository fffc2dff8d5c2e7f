import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { Series, sourcesOf } from "../../world/collected";
import type { Device } from "../../world/devices";
import { distance } from "../../world/geo";
import { round } from "../../world/lists";
import type { ComparativeRule } from "../../world/warnings/rules";
import { readableDevice, readablePeriod } from "../device/readable";
import { tendedDevice } from "./shared";

/** In metres. */
const NEAR = 5000;
const MOST_NEIGHBOURS = 20;

type TypeCall = Call<"data_type">;

function seriesOf({ world, params, now }: TypeCall, device: Device) {
  const source = sourcesOf(world, device).find(({ dataTypes }) => dataTypes.includes(Number(params.data_type)));
  return source && new Series(world, source, now);
}

const latestValue = (call: TypeCall, device: Device) => seriesOf(call, device)?.latest()[Number(call.params.data_type)];

function averageOf(values: unknown[]) {
  const numbers = values.filter((value) => typeof value === "number");
  return numbers.length ? round(numbers.reduce((sum, value) => sum + value, 0) / numbers.length, 3) : null;
}

const pointOf = ({ gps_x, gps_y }: Device) => ({ lat: gps_y ?? Number.NaN, lon: gps_x ?? Number.NaN });

function namedRule(call: Call<"id">) {
  const rule = call.world.comparativeRules.get(call.params.id) ?? refuse(404, "预警不存在");
  tendedDevice(call, rule.device_id);
  return rule;
}

function saveRule(call: Call, id: string, deviceId?: string) {
  const { warn_name, able = 1, ...sent } = fieldsOf<ComparativeRule>(call.body);
  const { device_id } = tendedDevice(call, deviceId ?? sent.device_id);
  if (!warn_name) refuse(400, "预警名称不能为空");
  call.world.comparativeRules.set(id, { ...sent, id, device_id, warn_name, able });
}

export const comparisonRoutes = [
  route("POST /intelligent/device/warning/config", (call) => saveRule(call, call.world.newId("W"))),

  route("PUT /intelligent/device/warning/config/:id", (call) =>
    saveRule(call, call.params.id, namedRule(call).device_id),
  ),

  route("DELETE /intelligent/device/warning/config/:id", (call) => {
    call.world.comparativeRules.delete(namedRule(call).id);
  }),

  route("PUT /intelligent/device/warning/able/status/:id/:able", (call) => {
    namedRule(call).able = Number(call.params.able === "1");
  }),

  route("GET /intelligent/device/warning/near/device/:device_id/:device_type/:data_type", (call) => {
    const own = tendedDevice(call, call.params.device_id);
    const metresTo = (device: Device) => distance(pointOf(own), pointOf(device));
    return call.world
      .devicesWhere((device) => device !== own && metresTo(device) <= NEAR && call.world.mayRead(call.user, device))
      .filter((device) => latestValue(call, device) !== undefined)
      .sort((a, b) => metresTo(a) - metresTo(b))
      .slice(0, MOST_NEIGHBOURS)
      .map((device) => ({
        device_id: device.device_id,
        device_type: device.device_type,
        version: device.version,
        device_name: device.name,
        status: device.status,
        distance: round(metresTo(device) / 1000, 2),
        current_value: latestValue(call, device),
      }));
  }),

  route("GET /intelligent/device/warning/latest/device/collect/value/:device_id/:device_type/:data_type", (call) =>
    latestValue(call, readableDevice(call, call.params.device_id)),
  ),

  route("POST /intelligent/device/warning/avg/near/device/collect/value/:data_type", (call) =>
    averageOf(listOf<Device>(call.body).map(({ device_id }) => latestValue(call, readableDevice(call, device_id)))),
  ),

  route("GET /intelligent/device/warning/avg/device/collect/value/:device_id/:device_type/:data_type", (call) => {
    const device = readableDevice(call, call.params.device_id);
    const rows = seriesOf(call, device)?.history(...readablePeriod(call, device));
    return averageOf(rows?.slice(0, rows.length).map((row) => row[Number(call.params.data_type)]) ?? []);
  }),
];
