import { passes } from "../../input";
import { page } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow, latestDataInLists } from "../../views/device";
import type { Device } from "../../world/devices";
import { liesIn } from "../../world/regions";
import { inAskedOrder, isRelatedAsAsked } from "../conditions";

const STATUS_CODES: Record<string, number> = { offline: 0, online: 1, unused: 2 };

/** Asked for by its place alone, a device need only be readable. */
function hasRelation(call: Call, device: Device) {
  const { world, user, query } = call;
  const byPlace = !query.get("owner") && (query.get("farm_id") || query.get("land_id"));
  return byPlace ? world.mayRead(user, device) : isRelatedAsAsked(call, device);
}

function meetsConditions(query: URLSearchParams, device: Device) {
  return (
    passes(query, "device_type", device.device_type) &&
    passes(query, "farm_id", device.farm_id) &&
    passes(query, "land_id", device.land_id) &&
    passes(query, "status", STATUS_CODES[device.status]) &&
    liesIn(device.region_id, query.get("region_id")) &&
    (device.name ?? "").includes(query.get("name") ?? "") &&
    !(query.get("show_farm_condition") === "2" && device.farm_id) &&
    !(query.get("show_land_condition") === "2" && device.land_id)
  );
}

export const deviceListRoutes = [
  route("GET /device/common/list/condition", (call) => {
    const { world, user, query, now } = call;
    const devices = world.devicesWhere((device) => meetsConditions(query, device) && hasRelation(call, device));
    const { data_list, ...paging } = page(
      inAskedOrder(devices, query, (device) => device.name),
      query,
    );
    const rows = data_list.map((device) => ({
      ...deviceRow(world, user, device),
      functions: world.functions.get(device.device_id)?.map((one) => ({ [`S${one.sensor_version}`]: one.config_name })),
      latest_collection_data:
        query.get("include_latest_data") === "2" ? undefined : latestDataInLists(world, device, now),
    }));
    return { data_list: rows, ...paging };
  }),
];
