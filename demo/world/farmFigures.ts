// Figures of a farm that only the back office changes, so they are fixed or follow from the date.
import type { World } from ".";
import { range } from "./lists";
import { DAY, dateText, HOUR, startOfDay, timeText } from "./time";

type Tally = Record<string, number>;

/** By farm, its inputs by class. */
export const INPUT_CLASSES: Record<string, Tally> = {
  F1: { 肥料: 24, 农药: 15, 种子: 12, 农膜: 6, 农机具: 9, 基质: 4, 包装材料: 7 },
  F4: { 肥料: 6, 种子: 3 },
};

const LOW_STOCK = ["复合肥", "有机肥", "番茄种子", "地膜", "育苗基质"];

/** Newest first. */
export const inputWarningsOf = (world: World, farmId: string) =>
  (farmId === "F1" ? LOW_STOCK : []).map((name, index) => ({
    id: `I${index + 1}`,
    create_at: timeText(world.day(-1) - 3 * index * DAY + (9 + index) * HOUR),
    warning_desc: `「${name}」库存仅剩${3 + index * 2}件，低于预警值20件，请及时补充`,
  }));

const CITIES = ["北京市", "天津市", "石家庄市", "上海市", "呼和浩特市", "济南市", "杭州市", "沈阳市"];

/** Nobody visits a farm that has no lands to show. */
const isVisited = (world: World, farmId: string) => world.landsOf(farmId).length > 0;

/** Most visits first. */
export const hotRegionsOf = (world: World, farmId: string) =>
  (isVisited(world, farmId) ? CITIES : []).map((city_name, rank) => ({
    city_name,
    visit_amount: Math.round((400 + 100 * world.chance(farmId, city_name)) / (rank + 1)),
  }));

/** The counts of today and so many days before, in no order and only for the days that have any. */
export function dailyCounts(
  world: World,
  farmId: string,
  what: { field: string; most: number },
  days: number,
  now: number,
) {
  if (!isVisited(world, farmId)) return [];
  const chanceOf = (date: string, use: string) => world.chance(farmId, what.field, date, use);
  return range(-days, 0)
    .map((daysLater) => dateText(startOfDay(now, daysLater)))
    .filter((date) => chanceOf(date, "any") < 0.85)
    .sort((a, b) => chanceOf(a, "order") - chanceOf(b, "order"))
    .map((date) => ({ date, [what.field]: Math.ceil(what.most * (0.3 + 0.7 * chanceOf(date, "count"))) }));
}
