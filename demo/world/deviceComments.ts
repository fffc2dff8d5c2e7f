import type { World } from ".";
import { inTurn, range, tableOf } from "./lists";
import { HOUR, MINUTE } from "./time";
import { MAIN_USER, NEIGHBOUR } from "./users";

export interface DeviceComment {
  id: string;
  device_id: string;
  user_id: string;
  message: string;
  create_at: number;
  /** For a reply: the comment at the top of its thread, and the comment or reply that it answers. */
  host_id: string | null;
  parent_id: string | null;
  liked_by: string[];
}

const REMARKS = [
  "这两天早晚温差大，棚里记得盖好保温被。",
  "照片很清楚，苗情一眼就能看出来。",
  "湿度有点高，注意通风防病。",
  "数据很稳定，我也想装一台。",
  "长势不错，今年能有好收成。",
];
const REPLIES = ["收到，下午就去看看。", "我们这边夜里也降温了。", "你们一般几点放风？", "上午十点左右。"];

/** The nth comment on a device, counted from the newest, with its replies; every second one answers the one before. */
function thread(world: World, device_id: string, n: number, user_id: string, replies: number): DeviceComment[] {
  const id = `N${device_id.slice(1)}-${n}`;
  const create_at = world.seededAt - (7 * n - 5) * HOUR;
  const liked_by = range(20, 20 + (n % 4)).map(String);
  return [
    { id, device_id, user_id, message: inTurn(REMARKS, n - 1), create_at, host_id: null, parent_id: null, liked_by },
    ...range(1, replies).map((reply) => ({
      id: `${id}-${reply}`,
      device_id,
      user_id: String(9 + reply),
      message: inTurn(REPLIES, reply - 1),
      create_at: create_at + 10 * reply * MINUTE,
      host_id: id,
      parent_id: reply % 2 === 0 ? `${id}-${reply - 1}` : id,
      liked_by: [],
    })),
  ];
}

export function seedDeviceComments(world: World): Map<string, DeviceComment> {
  const comments = [
    ...thread(world, "D010001", 1, MAIN_USER, 4),
    ...range(2, world.large ? 2045 : 45).flatMap((n) => thread(world, "D010001", n, String(12 + (n % 45)), n % 3)),
    ...thread(world, "D020001", 1, MAIN_USER, 0),
    ...thread(world, "D011201", 1, NEIGHBOUR, 1),
  ];
  return tableOf(comments, (comment) => comment.id);
}
