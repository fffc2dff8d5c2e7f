import { passes } from "../../input";
import { page } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow, latestDataInLists } from "../../views/device";
import type { Device } from "../../world/devices";
import { liesIn } from "../../world/regions";

const STATUS_CODES: Record<string, number> = { offline: 0, online: 1, unused: 2 };

/** `owner` asks for 0 followed, 1 own, 2 authorised or 3 both; without it, for everything the user has to do with. */
function hasRelation({ world, user, query }: Call, device: Device) {
  const relation = world.relation(user, device);
  const followed = relation === 0 && device.followers.includes(user.user_id);
  const wanted = query.get("owner");
  if (wanted === "0") return followed;
  if (wanted === "3") return relation !== 0;
  if (wanted) return wanted === String(relation);
  return query.get("farm_id") || query.get("land_id") ? world.mayRead(user, device) : relation !== 0 || followed;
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

const byName = new Intl.Collator("zh", { numeric: true }).compare;

/** `order_file` is 0 for time and 1 for name, `order_direct` 1 for descending. */
function inOrder(devices: Device[], query: URLSearchParams) {
  if (query.get("order_file") === "0") devices.sort((a, b) => a.create_at - b.create_at);
  if (query.get("order_file") === "1") devices.sort((a, b) => byName(a.name ?? "", b.name ?? ""));
  return query.get("order_direct") === "1" ? devices.reverse() : devices;
}

export const deviceListRoutes = [
  route("GET /device/common/list/condition", (call) => {
    const { world, user, query, now } = call;
    const devices = world.devicesWhere((device) => meetsConditions(query, device) && hasRelation(call, device));
    const { data_list, ...paging } = page(inOrder(devices, query), query);
    const rows = data_list.map((device) => ({
      ...deviceRow(world, user, device),
      functions: world.functions.get(device.device_id)?.map((one) => ({ [`S${one.sensor_version}`]: one.config_name })),
      latest_collection_data:
        query.get("include_latest_data") === "2" ? undefined : latestDataInLists(world, device, now),
    }));
    return { data_list: rows, ...paging };
  }),
];
