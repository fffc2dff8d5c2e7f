import type { World } from "../world";
import { unitName } from "../world/dictionaries";
import type { Farm } from "../world/farms";
import type { User } from "../world/users";

/** A farm as lists give it. */
export function farmRow(world: World, user: User, farm: Farm, _now: number) {
  const { id, farm_name, address, gpsx, gpsy, area, image_url, share, audit_status, temperature } = farm;
  return {
    ...{ id, farm_name, address, gpsx, gpsy, area, image_url, share, audit_status },
    unit_name: unitName(farm.unit_id),
    owner: world.relation(user, farm),
    weather: temperature === null ? undefined : [temperature, null, "101"],
  };
}
