import { refuse } from "../../reply";
import { route } from "../../route";

export const farmDeletionRoutes = [
  route("DELETE /farm/farm/:farm_id", ({ world, user, params }) => {
    const farm = world.farm(params.farm_id);
    if (world.relation(user, farm) !== 1) refuse(403, "权限不足");

    world.farms.delete(farm.id);
    for (const table of [world.lands, world.crops, world.boards, world.barns, world.tasks])
      for (const [id, row] of table) if (row.farm_id === farm.id) table.delete(id);
    // Devices outlive their farm: they stay with their owner.
    for (const device of world.devicesWhere(({ farm_id }) => farm_id === farm.id))
      Object.assign(device, { farm_id: null, land_id: null });
  }),
];
