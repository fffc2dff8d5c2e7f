import { refuse } from "../../reply";
import { route } from "../../route";
import { deviceRow } from "../../views/device";
import { isNode } from "../../world/devices";
import { tendedFarm } from "../intelligent/shared";

/** Any node of the farm can serve one of its barns. */
export const barnDeviceRoutes = [
  route("GET /device/tobacco/device/list/:farm_id", (call) => {
    const { world, user, params, query } = call;
    tendedFarm(call, params.farm_id);
    return world
      .devicesWhere((device) => isNode(device) && device.farm_id === params.farm_id)
      .filter(({ name }) => (name ?? "").includes(query.get("device_name") ?? ""))
      .map((device) => deviceRow(world, user, device));
  }),

  route("GET /device/tobacco/device/scan/:farm_id/:device_id", (call) => {
    tendedFarm(call, call.params.farm_id);
    const device = call.world.device(call.params.device_id);
    if (!isNode(device)) refuse(400, "该类型的设备不能用于烤房");
    // One that is still in stock belongs to no farm, and may go to any.
    if (device.owner_id !== null && device.farm_id !== call.params.farm_id) refuse(400, "该设备不属于当前农场");
  }),
];
