import { listOf, passes } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow } from "../../views/device";
import { type Device, TYPE } from "../../world/devices";
import { DEVICE_TYPE_NAMES } from "../../world/dictionaries";
import { setMember } from "../../world/lists";

/** The user's own and authorised devices on the farm and the land that the query names. */
function devicesInPlace({ world, user, query }: Call) {
  return world.devicesWhere(
    (device) =>
      world.relation(user, device) !== 0 &&
      passes(query, "farm_id", device.farm_id) &&
      passes(query, "land_id", device.land_id),
  );
}

/** Without a name a group is called like its type. */
function nameOfGroup({ device_type, version }: Device) {
  if (device_type !== TYPE.gateway) return DEVICE_TYPE_NAMES.get(device_type);
  return version === 2 ? "Wi-Fi网关" : "";
}

/** Only gateways are split by version. */
function emptyGroupOf(device: Device) {
  const { device_type, version } = device;
  const isGateway = device_type === TYPE.gateway;
  return {
    group_name: nameOfGroup(device),
    device_type,
    version: isGateway ? version : 1,
    total_count: 0,
    online_count: 0,
    id_list: [] as string[],
  };
}

function groupsOf(devices: Device[]) {
  const groups = new Map<string, ReturnType<typeof emptyGroupOf>>();
  for (const device of devices) {
    const empty = emptyGroupOf(device);
    const key = `${empty.device_type}-${empty.version}`;
    const group = groups.get(key) ?? empty;
    groups.set(key, group);
    group.total_count++;
    group.online_count += Number(device.status === "online");
    group.id_list.push(device.device_id);
  }
  return [...groups.values()].sort((a, b) => a.device_type - b.device_type || a.version - b.version);
}

export const deviceGroupRoutes = [
  route("GET /device/config/menu", (call) => groupsOf(devicesInPlace(call))),

  route("POST /device/config/device/:device_type/list", (call) => {
    const { world, user, params, query, body } = call;
    const ids = new Set(listOf(body));
    const devices = devicesInPlace(call).filter(
      ({ device_id, device_type, name }) =>
        ids.has(device_id) &&
        device_type === Number(params.device_type) &&
        (name ?? "").includes(query.get("name") ?? ""),
    );
    const { data_list, ...paging } = page(devices, query);
    return { data_list: data_list.map((device) => deviceRow(world, user, device)), ...paging };
  }),

  // Authorised users give up their own right; the owner sends the device back to stock.
  route("DELETE /device/config/unbind/:device_id/:device_type", ({ world, user, params }) => {
    const device = world.device(params.device_id);
    const relation = world.relation(user, device);
    if (relation === 0) refuse(403, "权限不足");
    if (relation === 2) return setMember(device.authorised, user.user_id, false);

    const ties = { owner_id: null, farm_id: null, land_id: null, gateway_id: null, authorised: [], followers: [] };
    Object.assign(device, ties, { status: "unused", open_status: 0 });
    for (const node of world.devicesWhere(({ gateway_id }) => gateway_id === device.device_id)) node.gateway_id = null;
  }),
];
