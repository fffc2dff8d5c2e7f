import { refuse } from "../../reply";
import type { Call } from "../../route";

/** A farm that is shared, or that the asking user manages. */
export function visibleFarm({ world, user }: Call, id: string) {
  const farm = world.farm(id);
  return farm.share === 1 || world.mayManage(user, id) ? farm : refuse(403, "权限不足");
}
