import { refuse } from "../../reply";
import type { Call } from "../../route";

/** A farm of the asking user's own. */
export function ownFarm({ world, user }: Call, farmId: string | undefined) {
  const farm = world.farm(farmId);
  return world.relation(user, farm) === 1 ? farm : refuse(403, "权限不足");
}

/** A land on such a farm. */
export function ownLand(call: Call, landId: string | undefined) {
  const land = call.world.land(landId);
  ownFarm(call, land.farm_id);
  return land;
}
