import type { WithDevices } from "../devices";
import { range, round } from "../lists";
import type { Setting } from "../setting";
import { DAY, HOUR, zoneOffset } from "../time";
import type { DeviceRule, LandRule } from "./rules";

interface Warning {
  id: string;
  /** The rule that raised it. */
  warn_setting_id: string;
  message: string;
  collect_time: number;
  /** 0 unread, 1 read. */
  read_status: number;
}

interface DeviceWarning extends Warning {
  device_id: string;
}

export interface LandWarning extends Warning {
  land_id: string;
  warn_name: string;
  type_represent: number;
  type_name: string;
  current_value: number;
  setting_max_value: number | null;
  setting_min_value: number | null;
}

type Raised = [ruleId: string, moment: number];

const newestFirst = (raised: Raised[]) => [...raised].sort((a, b) => b[1] - a[1]);

/** Newest first. */
export function seedDeviceWarnings(world: WithDevices & { deviceRules: Map<string, DeviceRule> }): DeviceWarning[] {
  const raised = newestFirst([
    ...[0.9, 0.6, 0.3].map((share): Raised => ["W4", world.today(share)]),
    ["W5", world.today(0.5)],
    // Four on each day, while the sun is high.
    ...range(0, 64).map((n): Raised => ["W3", world.day(-1 - Math.floor(n / 4)) + (15.5 - 1.5 * (n % 4)) * HOUR]),
  ]);
  return raised.map(([warn_setting_id, collect_time], index) => {
    const { device_id = "", name } = world.deviceRules.get(warn_setting_id) ?? {};
    const heat = round(35.2 + index / 10, 1);
    return {
      id: `WD${index + 1}`,
      warn_setting_id,
      device_id,
      message: `${world.device(device_id).name}触发“${name}”：空气温度${heat}℃，请打开风口，拉上遮阳网`,
      collect_time,
      read_status: index % 2,
    };
  });
}

/** Heat comes by day and frost by night. */
const measuredAt = (moment: number) => {
  const hour = ((moment + zoneOffset(moment)) % DAY) / HOUR;
  return { current_value: hour > 9 && hour < 18 ? 36.4 : -1.6, setting_max_value: 35, setting_min_value: 0 };
};

/** Newest first. */
export function seedLandWarnings(world: Setting & { landRules: Map<string, LandRule> }): LandWarning[] {
  const raised = newestFirst([
    ...[0.9, 0.8, 0.7].map((share): Raised => ["W7", world.today(share)]),
    ["W8", world.today(0.6)],
    ...[0.5, 0.2].map((share): Raised => ["W9", world.today(share)]),
    ...range(1, 29).map((n): Raised => [n % 5 ? "W7" : "W6", world.day() - n * 5 * HOUR]),
  ]);
  return raised.map(([warn_setting_id, collect_time], index) => {
    const { land_id = "", land_name, name = "" } = world.landRules.get(warn_setting_id) ?? {};
    const measured = measuredAt(collect_time);
    return {
      id: `WL${index + 1}`,
      warn_setting_id,
      land_id,
      warn_name: name,
      message: `${land_name}触发“${name}”：空气温度${measured.current_value}℃`,
      collect_time,
      read_status: index % 2,
      type_represent: 1,
      type_name: "空气温度",
      ...measured,
    };
  });
}

/** What was raised on a land since the midnight before the reset. */
export const todaysWarnings = (world: Setting & { landWarnings: LandWarning[] }, landId: string) =>
  world.landWarnings.filter(({ land_id, collect_time }) => land_id === landId && collect_time >= world.day());
