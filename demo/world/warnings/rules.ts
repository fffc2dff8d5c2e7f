import type { WithDevices } from "../devices";
import type { WithLands } from "../lands";
import { tableOf } from "../lists";
import { DAY } from "../time";
import type { User, WithUsers } from "../users";
import { FROST, GLASS_HEAT, HEAT, MOULD, type Threshold } from "./thresholds";

/** What the owner of an instant rule sets. */
export interface RuleSettings {
  name: string;
  able: number;
  warning_tips: number;
  message_tips: number;
  time_setting: object;
  value_setting: Threshold[];
}

interface Rule extends RuleSettings {
  id: string;
  /** 0 until the rule has expired. */
  effect: number;
  check_count: number;
  user_nick_name: string | null;
  /** In milliseconds. */
  create_at: number;
}

export interface DeviceRule extends Rule {
  device_id: string;
  device_type: number;
  template_id?: string;
}

export interface LandRule extends Rule {
  farm_id: string;
  land_id: string;
  land_name: string;
  notification_user_setting: Pick<User, "user_id" | "nick_name" | "head_picture" | "phone">[];
}

/** Compares a device with its surroundings or its own average. It is kept as it was sent. */
export interface ComparativeRule {
  id: string;
  device_id: string;
  warn_name: string;
  able: number;
}

/** What the service itself writes into a new rule. */
export const ruleOrigin = (id: string, { nick_name }: User, moment: number) => ({
  id,
  effect: 0,
  check_count: 0,
  user_nick_name: nick_name,
  create_at: moment * 1000,
});

function rule(world: WithUsers, n: number, name: string, value_setting: Threshold[]) {
  return {
    ...ruleOrigin(`W${n}`, world.user("1"), world.seededAt - (40 - n) * DAY),
    check_count: 144 * (40 - n),
    name,
    able: 1,
    message_tips: n % 2,
    time_setting: {
      effect_day_setting: { effect_start_day: 0, effect_end_day: 0 },
      effect_hour_setting: { effect_start_hour: n === 1 ? 6 : 0, effect_end_hour: n === 1 ? 18 : 24 },
    },
    value_setting,
  };
}

export function seedDeviceRules(world: WithUsers & WithDevices): Map<string, DeviceRule> {
  const on = (device_id: string) => ({ device_id, device_type: world.device(device_id).device_type, warning_tips: 2 });
  const rules = [
    { ...rule(world, 1, "棚内高温", [HEAT]), ...on("D010001") },
    { ...rule(world, 2, "春季防霜", [FROST]), ...on("D010001"), able: 0, effect: 1 },
    { ...rule(world, 3, "温湿度异常", [MOULD, GLASS_HEAT]), ...on("D010001") },
    { ...rule(world, 4, "午后高温", [GLASS_HEAT]), ...on("D010009") },
    { ...rule(world, 5, "午后高温", [GLASS_HEAT]), ...on("D010010") },
  ];
  return tableOf<DeviceRule>(rules, ({ id }) => id);
}

export function seedLandRules(world: WithUsers & WithLands): Map<string, LandRule> {
  const notification_user_setting = ["1", "2", "5", "7"].map((id) => {
    const { user_id, nick_name, head_picture, phone } = world.user(id);
    return { user_id, nick_name, head_picture, phone };
  });
  const on = (land_id: string) => {
    const { farm_id, land_parcel_name: land_name } = world.land(land_id);
    return { farm_id, land_id, land_name, warning_tips: 1, notification_user_setting };
  };
  const rules = [
    { ...rule(world, 6, "番茄全季预警", [HEAT, FROST, MOULD]), ...on("L101") },
    { ...rule(world, 7, "甜椒温度预警", [GLASS_HEAT, FROST]), ...on("L104") },
    { ...rule(world, 8, "生菜温度预警", [GLASS_HEAT, FROST]), ...on("L105") },
    { ...rule(world, 9, "黄瓜温度预警", [GLASS_HEAT, FROST]), ...on("L103") },
  ];
  return tableOf<LandRule>(rules, ({ id }) => id);
}
