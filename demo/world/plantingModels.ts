import type { World } from ".";
import { Series } from "./collected";
import { range, round } from "./lists";
import { DAY, dateText, HOUR, MINUTE, startOfDay } from "./time";

/** The lands with a tobacco model, and how many days before the reset each was planted out. L103 doesn't tell it. */
const PLANTED_DAYS_AGO: Record<string, number> = { L102: 80, L103: 30, L501: 45 };

const STAGES = [
  { node_name: "还苗期", firstDay: 0, lastDay: 7 },
  { node_name: "伸根期", firstDay: 8, lastDay: 32 },
  { node_name: "旺长期", firstDay: 33, lastDay: 62 },
  { node_name: "成熟期", firstDay: 63, lastDay: 120 },
];

export const QUANTITIES = [
  { key: "plant_height", name: "株高", unit: "cm", grown: 128, digits: 1 },
  { key: "plant_leaf", name: "叶片数", unit: "片", grown: 22, digits: 0 },
  { key: "plant_leaf_area", name: "叶面积系数", unit: "", grown: 3.4, digits: 2 },
];

/** The warmth that counts towards growth on an average day. */
export const DEGREES_A_DAY = 12.4;

export const hasModel = (landId: string) => landId in PLANTED_DAYS_AGO;

export const plantedOn = (world: World, landId: string) => world.day(-(PLANTED_DAYS_AGO[landId] ?? 0));

/** Slow at first, fast in the middle, then levelling off. */
export const modelValue = ({ grown, digits }: (typeof QUANTITIES)[number], age: number) =>
  round(grown * (0.08 + 0.92 / (1 + Math.exp((44 - age) / 9))), digits);

/** The days between two moments on which the crop stood in the field, with its age on each. */
export function grownDays(planted: number, from: number, to: number) {
  const days = range(0, Math.floor((to - planted) / DAY)).map((age) => ({ age, day: startOfDay(planted, age) }));
  return days.filter(({ day }) => day >= from);
}

export const stagesFrom = (planted: number) =>
  STAGES.map(({ node_name, firstDay, lastDay }) => ({
    node_name,
    cycle_time_duration: {
      start_time: dateText(startOfDay(planted, firstDay)),
      end_time: dateText(startOfDay(planted, lastDay)),
    },
  }));

/** A land's weather is what a field monitor of its own would measure. */
export function weatherOfLand(world: World, landId: string, now: number) {
  const device = world.device("D010001");
  return new Series(world, { device, sensor_id: landId, sensor_name: "", dataTypes: [1] }, now);
}

/** Newest first. Only L102 has a camera; it missed every tenth day. */
export function photosOfLand(world: World, landId: string) {
  const daysAgo = landId === "L102" ? range(1, 72).filter((days) => days % 10 !== 0) : [];
  return daysAgo
    .map((days) => world.day(-days) + 12 * HOUR + 30 * MINUTE)
    .map((moment) => ({ 0: moment, 11: world.media(`photo-${landId}-${moment}.jpg`) }));
}
