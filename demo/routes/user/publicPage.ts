// What everybody may see of a user.
import { textIn } from "../../input";
import { page } from "../../reply";
import { route } from "../../route";
import { deviceRow, latestDataInLists } from "../../views/device";
import { farmRow } from "../../views/farm";
import type { World } from "../../world";

const sharedFarms = (world: World, userId: string) =>
  [...world.farms.values()].filter(({ owner_id, share }) => owner_id === userId && share === 1);

const sharedDevices = (world: World, userId: string) =>
  world.devicesWhere(({ owner_id, open_status }) => owner_id === userId && open_status === 1);

export const publicPageRoutes = [
  route("GET /user/private/info/:user_id", ({ world, params }) => {
    const { user_id, nick_name, sex, head_picture, create_at } = world.user(params.user_id);
    const farm_count = sharedFarms(world, user_id).length;
    return { nick_name, sex, head_picture, create_at, farm_count, device_count: sharedDevices(world, user_id).length };
  }),

  route("GET /farm/farm/share/list", ({ world, user, query, now }) =>
    sharedFarms(world, textIn(query, "target_user_id")).map((farm) => farmRow(world, user, farm, now)),
  ),

  route("GET /device/common/public/:user_id", ({ world, user, params, query, now }) => {
    const { data_list, ...paging } = page(sharedDevices(world, params.user_id), query);
    const rows = data_list.map((device) => ({
      ...deviceRow(world, user, device),
      latest_collection_data: latestDataInLists(world, device, now),
    }));
    return { data_list: rows, ...paging };
  }),
];
