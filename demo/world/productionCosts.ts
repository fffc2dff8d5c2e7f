import type { World } from ".";
import { range, round } from "./lists";
import type { Production } from "./productions";
import { DAY, startOfDay } from "./time";

const COST_TYPES = [1, 2, 3, 4];

/** By cost type (inputs, machines, labour, rent): about how much is spent, and every how many days. */
const SPENDING: Record<number, { yuan: number; every: number }> = {
  1: { yuan: 260, every: 3 },
  2: { yuan: 340, every: 9 },
  3: { yuan: 150, every: 1 },
  4: { yuan: 900, every: 30 },
};

/** How many days a plan has grown, at the latest until it was harvested; undefined before it is planted. */
export function growthDays({ planting_time, harvest_time, harvested }: Production, now: number) {
  if (planting_time === null) return undefined;
  return Math.round(((harvested ? harvest_time : startOfDay(now)) - planting_time) / DAY);
}

/** One type of cost on each day so far. P4 has none. */
export function dailyCosts(world: World, plan: Production, type: number, now: number) {
  const [{ planting_time }, spending] = [plan, SPENDING[type]];
  if (planting_time === null || !spending || plan.id === "P4") return [];
  return range(0, growthDays(plan, now) ?? 0).map((day) => ({
    day: startOfDay(planting_time, day),
    yuan: day % spending.every === 0 ? round(spending.yuan * (0.7 + 0.6 * world.chance(plan.id, type, day)), 1) : 0,
  }));
}

/** The sums of those types that have any. */
export const costShares = (world: World, plan: Production, now: number) =>
  COST_TYPES.map((type) => ({
    type,
    total_price: round(
      dailyCosts(world, plan, type, now).reduce((sum, { yuan }) => sum + yuan, 0),
      2,
    ),
  })).filter(({ total_price }) => total_price > 0);
