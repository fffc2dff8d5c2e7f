import { textIn } from "../../input";
import { refuse } from "../../reply";
import type { Call } from "../../route";
import type { Device } from "../../world/devices";
import { parseMoment, startOfDay } from "../../world/time";

/** By `open_range`, how many days before today a visitor may see; null is all of them. */
export const DAYS_OF_RANGE = [null, 1, 7, 31];

/** A device whose data the asking user may see. */
export function readableDevice({ world, user }: Call, id: string | null) {
  const device = world.device(id);
  return world.mayRead(user, device) ? device : refuse(403, "权限不足");
}

const momentIn = (query: URLSearchParams, name: string) =>
  parseMoment(textIn(query, name)) || refuse(400, "时间格式错误");

/** The period that the query asks for, cut for a visitor to the range that the device is shared for. */
export function readablePeriod({ world, user, query, now }: Call, device: Device) {
  const isVisitor = world.relation(user, device) === 0 && !world.mayManage(user, device.farm_id);
  const days = isVisitor && DAYS_OF_RANGE[device.open_range];
  const earliest = days ? startOfDay(now, -days) : 0;
  return [Math.max(momentIn(query, "start_time"), earliest), momentIn(query, "end_time")] as const;
}
