import { inTurn, range } from "./lists";
import type { Setting } from "./setting";
import { DAY, HOUR } from "./time";
import { MAIN_USER, NEIGHBOUR } from "./users";

/** An entry of a user's message centre. */
export interface Message {
  id: string;
  /** Who receives it. */
  user_id: string;
  /** The category. */
  log_type: number;
  /** A user's id, "system" or "linkage"; empty when nobody knows. */
  operation_user_id: string;
  message: string;
  /** A JSON text that names what the message is about, or empty. */
  extra: string;
  collect_time: number;
  read: boolean;
}

type Sample = [sender: string, message: string, extra?: object | string];

const MONITOR = { device_id: "D010001", device_type: 1 };

/** By category, how many messages there are, and what they say in turn. */
const CATEGORIES: Record<number, [count: number, ...samples: Sample[]]> = {
  0: [
    3,
    [
      "system",
      "您的年度报告已经生成：这一年里，青禾示范农场的每一块地、每一台设备都留下了记录，快来看看吧。",
      { code: "45" },
    ],
    ["system", "本周日凌晨2点至4点系统维护，期间设备数据照常采集。"],
    ["", "欢迎使用澄垄农场。", "{oops"],
  ],
  1: [
    5,
    ["14", "关注了您的农场「青禾示范农场」", { code: "18", farm_id: "F1" }],
    ["5", "关注了您的设备「示范棚监测仪」", { code: "20", ...MONITOR }],
  ],
  2: [8, ["16", "赞了您的农场「青禾示范农场」", { code: "10" }], ["17", "赞了您的设备「示范棚监测仪」", { code: "5" }]],
  3: [
    120,
    ["10", "回复了您：收到，下午就去看看。", { code: "8", ...MONITOR, message_id: "N010001-1" }],
    ["14", "评论了您的设备：照片很清楚，苗情一眼就能看出来。", { code: "6", ...MONITOR }],
    ["11", "回复了您：我们这边夜里也降温了。", { code: "12", farm_id: "F1", parent_review_id: "NF1-1" }],
    ["15", "评论了您的农场：水肥一体化用下来能省多少水？", { code: "13", farm_id: "F1" }],
  ],
  4: [
    4,
    [NEIGHBOUR, "向您分享了农场「云岭示范农场」", { code: "19", id: "F6" }],
    [NEIGHBOUR, "向您分享了设备「田间监测仪1201」", { code: "21", device_id: "D011201", device_type: "1" }],
  ],
  5: [6, [MAIN_USER, "修改了「示范棚节点」的功能配置"], ["linkage", "联动规则的新配置已下发到「供电节点52」"]],
  7: [7, ["system", "地块的空气湿度高于85%，请注意通风", { code: "4" }]],
  8: [
    8,
    ["system", "「示范棚监测仪」空气温度33.5℃，高于上限32℃", { code: "42", ...MONITOR }],
    ["system", "「控制器1」机箱温度过高", { code: "42", device_id: "D150001", device_type: 15 }],
  ],
  11: [3, ["system", "「示范棚虫情灯」夜间诱捕小菜蛾26头"]],
  12: [5, ["system", "复合肥库存低于预警值，请及时补充"]],
  13: [6, ["2", "给您指派了一项新任务", { code: "50", item_id: "T1", farm_plan_id: "J1" }]],
};

/** The first of today, the second of yesterday, the last of last year. */
function timeOf(world: Setting, category: number, n: number, count: number) {
  if (n === 1) return world.today(1 - (category + 1) / 100);
  return world.day(n === count ? -400 : -1) - (n - 2) * 2 * DAY + (8 + (n % 9)) * HOUR + category * 190;
}

/** Newest first within a category; the two newest of each are unread. */
export function seedMessages(world: Setting): Message[] {
  return Object.entries(CATEGORIES).flatMap(([category, [count, ...samples]]) =>
    range(1, count).map((n) => {
      const [operation_user_id, message, extra = ""] = inTurn(samples, n - 1);
      return {
        id: `E${category}-${n}`,
        user_id: MAIN_USER,
        log_type: Number(category),
        operation_user_id,
        message,
        extra: typeof extra === "string" ? extra : JSON.stringify(extra),
        collect_time: timeOf(world, Number(category), n, count),
        read: n > 2,
      };
    }),
  );
}
