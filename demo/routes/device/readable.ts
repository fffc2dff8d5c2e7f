import { textIn } from "../../input";
import { refuse } from "../../reply";
import type { Call } from "../../route";
import type { Device } from "../../world/devices";
import { parseMoment, startOfDay } from "../../world/time";
import { holdsRole } from "../../world/users";

/** By `open_range`, how many days before today a visitor may see; null is all of them. */
export const DAYS_OF_RANGE = [null, 1, 7, 31];

/** A node has no share settings of its own: it is public together with its gateway. */
function sharedThrough({ world }: Call, device: Device) {
  const gateway = world.devices.get(device.gateway_id ?? "");
  return gateway?.open_status === 1 ? gateway : device;
}

/** A device whose data the asking user may see. */
export function readableDevice(call: Call, id: string | null) {
  const { world, user } = call;
  const device = world.device(id);
  return world.mayRead(user, sharedThrough(call, device)) ? device : refuse(403, "权限不足");
}

/** A device that the asking user may set up: their own, an authorised one or, for a tester, one of the factory. */
export function settableDevice(call: Call, id: string | undefined) {
  const device = call.world.device(id);
  const isTested = device.owner_id === null && holdsRole(call.user, "ROLE_HARDWARE_");
  return isTested || call.world.relation(call.user, device) !== 0 ? device : refuse(403, "权限不足");
}

/** A query value that must be a moment. */
export const momentIn = (query: URLSearchParams, name: string) =>
  parseMoment(textIn(query, name)) || refuse(400, "时间格式错误");

/** The period that the query asks for, cut for a visitor to the range that the device is shared for. */
export function readablePeriod(call: Call, device: Device) {
  const { world, user, query, now } = call;
  const isVisitor = world.relation(user, device) === 0 && !world.mayManage(user, device.farm_id);
  const days = isVisitor && DAYS_OF_RANGE[sharedThrough(call, device).open_range];
  const earliest = days ? startOfDay(now, -days) : 0;
  return [Math.max(momentIn(query, "start_time"), earliest), momentIn(query, "end_time")] as const;
}
