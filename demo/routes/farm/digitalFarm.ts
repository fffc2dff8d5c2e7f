import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { deviceBasics } from "../../views/device";
import { farmDetails, landRow } from "../../views/farm";
import type { Device } from "../../world/devices";
import { type Farm, newFarm } from "../../world/farms";
import { nearestCounty } from "../../world/regions";

const devicePoint = (device: Device) => ({ ...deviceBasics(device), gpsx: device.gps_x, gpsy: device.gps_y });

export const digitalFarmRoutes = [
  route("GET /farm/farm/detail/:farm_id", ({ world, user, params }) => {
    const farm = world.farm(params.farm_id);
    if (farm.share !== 1 && !world.mayManage(user, farm.id)) refuse(403, "权限不足");
    return {
      farm: { ...farmDetails(user, farm), praise_num: farm.liked_by.length },
      land_parcel: world.landsOf(farm.id).map((land) => landRow(world, land)),
      device: world.devicesWhere(({ farm_id }) => farm_id === farm.id).map(devicePoint),
    };
  }),

  route("POST /farm/farm", ({ world, user, body, now }) => {
    const { farm_name, address = "", gpsx, gpsy } = fieldsOf<Farm>(body);
    if (!farm_name) refuse(400, "农场名称不能为空");
    if (typeof gpsx !== "number" || typeof gpsy !== "number") refuse(400, "农场位置错误");

    const { region_id } = nearestCounty({ lat: gpsy, lon: gpsx });
    const id = world.newId("F");
    world.farms.set(id, newFarm(id, user.user_id, { farm_name, address, gpsx, gpsy, region_id, create_at: now }));
    return id;
  }),
];
