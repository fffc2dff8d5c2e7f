import { numberIn } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { nearestCounty } from "../../world/regions";

export const deviceLocationRoutes = [
  route("PUT /device/config/location/v2/:device_id/:device_type", ({ world, user, params, query }) => {
    const device = world.device(params.device_id);
    if (world.relation(user, device) === 0) refuse(403, "权限不足");
    const [lon, lat] = [numberIn(query, "longitude"), numberIn(query, "latitude")];
    if (Math.abs(lon) > 180 || Math.abs(lat) > 90) refuse(400, "经纬度错误");
    Object.assign(device, { gps_x: lon, gps_y: lat, region_id: nearestCounty({ lon, lat }).region_id });
  }),
];
