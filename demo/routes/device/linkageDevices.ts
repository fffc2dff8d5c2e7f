import { passes } from "../../input";
import { page } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow } from "../../views/device";
import { collectedTypes } from "../../world/collected";
import { isControl } from "../../world/sensors";

const devicesAskedFor = ({ world, user, query }: Call) =>
  world.devicesWhere(
    (device) =>
      world.relation(user, device) !== 0 &&
      passes(query, "device_type", device.device_type) &&
      (device.name ?? "").includes(query.get("name") ?? ""),
  );

export const linkageDeviceRoutes = [
  route("GET /device/common/intelligent/control/list", (call) => {
    const { world, user, query } = call;
    const rows = devicesAskedFor(call)
      .filter(({ device_id }) => world.functions.get(device_id)?.some(isControl))
      .map((device) => deviceRow(world, user, device));
    return page(rows, query);
  }),

  route("GET /device/common/intelligent/collection/list", (call) => {
    const { world, user, query } = call;
    const rows = devicesAskedFor(call)
      .map((device) => ({
        ...deviceRow(world, user, device),
        collection_data_type_list: collectedTypes(world, device),
      }))
      .filter((row) => row.collection_data_type_list.length > 0);
    return page(rows, query);
  }),
];
