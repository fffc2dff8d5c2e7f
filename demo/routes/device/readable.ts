import { refuse } from "../../reply";
import type { Call } from "../../route";

/** A device whose data the asking user may see. */
export function readableDevice({ world, user }: Call, id: string | null) {
  const device = world.device(id);
  return world.mayRead(user, device) ? device : refuse(403, "权限不足");
}
