import { listOf, passes } from "../../input";
import { page } from "../../reply";
import { type Call, route } from "../../route";
import type { World } from "../../world";
import { raisedWithin, tendedDevice, tendedFarm } from "./shared";

const warningsOf = (world: World, deviceId: string) =>
  world.deviceWarnings.filter(({ device_id }) => device_id === deviceId);

/** The warnings of the named device, of one rule if the query says so. */
function askedWarnings(call: Call<"device_id">) {
  const { device_id } = tendedDevice(call, call.params.device_id);
  return warningsOf(call.world, device_id).filter((row) => passes(call.query, "warn_setting_id", row.warn_setting_id));
}

/** The warnings whose ids the body lists; one that is not the user's refuses them all. */
function listedWarnings(call: Call) {
  const ids = listOf(call.body);
  const warnings = call.world.deviceWarnings.filter(({ id }) => ids.includes(id));
  for (const { device_id } of warnings) tendedDevice(call, device_id);
  return warnings;
}

export const deviceWarningRoutes = [
  route("GET /intelligent/device/warning/log/list/:device_id/:device_type", (call) => {
    const { query } = call;
    const warnings = askedWarnings(call).filter(({ read_status }) => passes(query, "read_status", read_status));
    return page(warnings.filter(raisedWithin(query)), query);
  }),

  route(
    "GET /intelligent/device/warning/log/unread/count/:device_id/:device_type",
    (call) => askedWarnings(call).filter(({ read_status }) => read_status === 0).length,
  ),

  route("PUT /intelligent/device/warning/log/status", (call) => {
    for (const warning of listedWarnings(call)) warning.read_status = 1;
  }),

  route("DELETE /intelligent/device/warning/log/remove", (call) => {
    const log = call.world.deviceWarnings;
    for (const warning of listedWarnings(call)) log.splice(log.indexOf(warning), 1);
  }),

  route("GET /intelligent/device/warning/log/list/farm/:farm_id", (call) => {
    const { world, params, query } = call;
    const { id } = tendedFarm(call, params.farm_id);
    return page(
      world.deviceWarnings.filter(({ device_id }) => world.devices.get(device_id)?.farm_id === id),
      query,
    );
  }),

  route("GET /intelligent/device/warning/log/happen/summary/chart/:farm_id", (call) => {
    const { world, params, query } = call;
    const { id } = tendedFarm(call, params.farm_id);
    const inPeriod = raisedWithin(query);
    return world
      .devicesWhere(({ farm_id }) => farm_id === id)
      .flatMap(({ device_id, device_type, name }) => {
        const happen_count = warningsOf(world, device_id).filter(inPeriod).length;
        return happen_count ? { device_id, device_type, name, happen_count } : [];
      });
  }),
];
