import { inTurn, range, tableOf, userIds } from "./lists";
import type { Setting } from "./setting";
import { HOUR, MINUTE } from "./time";
import { MAIN_USER, NEIGHBOUR } from "./users";

export interface Comment {
  id: string;
  /** The device or the farm. */
  subject_id: string;
  user_id: string;
  message: string;
  create_at: number;
  /** For a reply: the comment at the top of its thread, and the comment or reply that it answers. */
  host_id: string | null;
  parent_id: string | null;
  liked_by: string[];
}

const DEVICE_REMARKS = [
  "这两天早晚温差大，棚里记得盖好保温被。",
  "照片很清楚，苗情一眼就能看出来。",
  "湿度有点高，注意通风防病。",
  "数据很稳定，我也想装一台。",
  "长势不错，今年能有好收成。",
];
const FARM_REMARKS = [
  "这周六开放采摘，欢迎大家来转转。",
  "地块规划得真整齐，学习了。",
  "水肥一体化用下来能省多少水？",
  "上个月去过一次，果子很甜。",
  "明年还种这个品种吗？",
];
const REPLIES = ["收到，下午就去看看。", "我们这边夜里也降温了。", "你们一般几点放风？", "上午十点左右。"];

/** The nth comment on a device or a farm, counted from the newest, with its replies; every second one answers the one before. */
function thread(world: Setting, subject_id: string, n: number, user_id: string, replies: number): Comment[] {
  const id = `N${subject_id.replace("D", "")}-${n}`;
  const create_at = world.seededAt - (7 * n - 5) * HOUR;
  const remarks = subject_id.startsWith("F") ? FARM_REMARKS : DEVICE_REMARKS;
  const liked_by = userIds(20, 20 + (n % 4));
  return [
    { id, subject_id, user_id, message: inTurn(remarks, n - 1), create_at, host_id: null, parent_id: null, liked_by },
    ...range(1, replies).map((reply) => ({
      id: `${id}-${reply}`,
      subject_id,
      user_id: String(9 + reply),
      message: inTurn(REPLIES, reply - 1),
      create_at: create_at + 10 * reply * MINUTE,
      host_id: id,
      parent_id: reply % 2 === 0 ? `${id}-${reply - 1}` : id,
      liked_by: [],
    })),
  ];
}

const longList = (world: Setting, subject_id: string) => [
  ...thread(world, subject_id, 1, MAIN_USER, 4),
  ...range(2, world.large ? 2045 : 45).flatMap((n) => thread(world, subject_id, n, String(12 + (n % 45)), n % 3)),
];

export function seedComments(world: Setting): Map<string, Comment> {
  const comments = [
    ...longList(world, "D010001"),
    ...thread(world, "D020001", 1, MAIN_USER, 0),
    ...thread(world, "D011201", 1, NEIGHBOUR, 1),
    ...longList(world, "F1"),
    ...["10", MAIN_USER, "14", "15", "16"].flatMap((user_id, index) =>
      thread(world, "F6", index + 1, user_id, index % 2),
    ),
  ];
  return tableOf(comments, (comment) => comment.id);
}
