import { refuse } from "../../reply";
import type { Call } from "../../route";

/** The farm that the path names, if the user owns it or is on its staff. */
export function managedFarm({ world, user, params }: Call<"farm_id">) {
  const farm = world.farm(params.farm_id);
  return world.mayManage(user, farm.id) ? farm : refuse(403, "权限不足");
}
