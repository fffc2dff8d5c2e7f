import { DATA_TYPES } from "./dictionaries";
import { range, tableOf } from "./lists";
import type { Setting } from "./setting";
import { HOUR } from "./time";
import { MAIN_USER } from "./users";

export interface LinkageThreshold {
  type_represent: number;
  type_name?: string;
  min_value?: number | string | null;
  max_value?: number | string | null;
}

/** Switches outputs for `last_time` seconds when collected data meets a threshold. Nothing here ever fires one. */
export interface Linkage {
  id: string;
  owner_id: string;
  name: string;
  status: number;
  last_time: number;
  control_ids: string[];
  collect_ids: string[];
  thresholds: LinkageThreshold[];
}

const limits = (type_represent: number, min_value: number | null, max_value: number | null): LinkageThreshold => ({
  type_represent,
  type_name: DATA_TYPES.get(type_represent)?.name,
  min_value,
  max_value,
});

export function seedLinkages() {
  const rules = [
    {
      id: "K1",
      name: "高温通风",
      status: 1,
      last_time: 600,
      control_ids: ["D060057", "D060058"],
      collect_ids: ["D050001"],
      thresholds: [limits(1, null, 28)],
    },
    {
      id: "K2",
      name: "干燥喷雾",
      status: 1,
      last_time: 3723,
      control_ids: ["D060051"],
      collect_ids: ["D010001", "D050001"],
      thresholds: [limits(2, 45, null), limits(1, 0, 35)],
    },
    {
      id: "K3",
      name: "阴天补光",
      status: 0,
      last_time: 1800,
      control_ids: ["D060056"],
      collect_ids: ["D010001"],
      thresholds: [limits(4, 8000, null)],
    },
  ];
  return tableOf<Linkage>(
    rules.map((rule) => ({ ...rule, owner_id: MAIN_USER })),
    (rule) => rule.id,
  );
}

/** Newest first, three a day: the first page of 50 ends within a day. */
export const seedLinkageLog = (world: Setting) =>
  range(0, 124).map((n) => ({
    id: `KL${n + 1}`,
    config_id: "K1",
    name: "高温通风",
    content: `空气温度 ${(28 + 4 * world.chance("linkage", n)).toFixed(1)}℃，已开启 2 台设备，持续 600 秒`,
    collect_time: world.day(-1 - Math.floor(n / 3)) + (15 - 3 * (n % 3)) * HOUR + ((5 + 7 * n) % 60) * 60,
  }));
