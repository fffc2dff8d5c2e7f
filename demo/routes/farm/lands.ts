import { fieldsOf, textIn } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { landRow } from "../../views/farm";
import { unitName } from "../../world/dictionaries";
import type { Land } from "../../world/lands";
import { ownFarm, ownLand } from "./own";

/** What the land form may set; a typed area comes as a text. */
function formFields(body: unknown) {
  const { land_parcel_name, area, area_unit_id, coordinates, color, open_status } = fieldsOf<Land>(body);
  if (!land_parcel_name) refuse(400, "地块名称不能为空");
  if (!(Number(area) >= 0) || !area_unit_id || !unitName(area_unit_id)) refuse(400, "地块面积错误");
  if (!coordinates) refuse(400, "地块形状不能为空");
  return { land_parcel_name, area: Number(area), area_unit_id, coordinates, color, open_status };
}

export const landRoutes = [
  route("GET /farm/landparcel/:land_id", ({ world, user, params }) => {
    const land = world.land(params.land_id);
    if (world.farm(land.farm_id).share !== 1 && !world.mayManage(user, land.farm_id)) refuse(403, "权限不足");
    return { land_parcel: landRow(world, land) };
  }),

  route("POST /farm/landparcel", (call) => {
    const { world, body } = call;
    const farm = ownFarm(call, fieldsOf<Land>(body).farm_id);
    const fields = formFields(body);
    const id = world.newId("L");
    world.lands.set(id, { land_parcel_id: id, farm_id: farm.id, ...fields });
    return id;
  }),

  route("PUT /farm/landparcel/edit", (call) => {
    Object.assign(ownLand(call, fieldsOf<{ id: string }>(call.body).id), formFields(call.body));
  }),

  route("DELETE /farm/landparcel", (call) => {
    const { world, query } = call;
    const { land_parcel_id } = ownLand(call, textIn(query, "landParcelId"));
    world.lands.delete(land_parcel_id);
    for (const device of world.devicesWhere(({ land_id }) => land_id === land_parcel_id)) device.land_id = null;
  }),
];
