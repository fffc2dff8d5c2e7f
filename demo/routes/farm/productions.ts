import { numberIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { unitName } from "../../world/dictionaries";
import { round } from "../../world/lists";
import { costShares, dailyCosts, growthDays } from "../../world/productionCosts";
import type { Production } from "../../world/productions";
import { DAY, dateText, parseMoment, startOfDay } from "../../world/time";
import { managedFarm } from "./managed";

const ALL_PLANS = 2;

/** Each lasts 30 days, and the last until the harvest. */
const STAGES = ["苗期", "生长期", "开花期", "成熟期"];

function planRow({ world, now }: Call, plan: Production) {
  const days = growthDays(plan, now);
  const lands = plan.land_ids.flatMap((id) => world.lands.get(id) ?? []);
  const cost = costShares(world, plan, now).reduce((sum, { total_price }) => sum + total_price, 0);
  return {
    id: plan.id,
    production_name: plan.production_name,
    production_batch_no: `PC${plan.id.slice(1).padStart(4, "0")}`,
    brand_name: plan.brand_name,
    planting_time: plan.planting_time && dateText(plan.planting_time),
    harvest_time: dateText(plan.harvest_time),
    growth_days: days,
    distance_harvest_days: plan.harvested ? 0 : Math.round((plan.harvest_time - startOfDay(now)) / DAY),
    land_list:
      plan.parcels ?? lands.map(({ area, area_unit_id }) => ({ area, area_unit_name: unitName(area_unit_id) })),
    current_growth_node_name: days === undefined ? null : (STAGES[Math.floor(days / 30)] ?? STAGES.at(-1)),
    production_total_cost: round(cost, 2),
    expected_earnings: 500 * round(90 + 60 * world.chance(plan.id, "earnings")),
    is_collected: Number(plan.harvested),
  };
}

function namedPlan(call: Call<"farm_id" | "plan_id">) {
  const plan = call.world.productions.get(call.params.plan_id);
  return plan?.farm_id === managedFarm(call).id ? plan : refuse(404, "排产计划不存在");
}

export const productionRoutes = [
  route("GET /farm/production/:farm_id", (call) => {
    const { id } = managedFarm(call);
    const wanted = numberIn(call.query, "is_collected");
    const plans = [...call.world.productions.values()].filter(
      (plan) => plan.farm_id === id && [ALL_PLANS, Number(plan.harvested)].includes(wanted),
    );
    return page(
      plans.map((plan) => planRow(call, plan)),
      call.query,
    );
  }),

  route("GET /farm/production/cost/log/data/total/:farm_id/:plan_id", (call) => {
    const { world, query, now } = call;
    const from = parseMoment(query.get("start_time") ?? "") || 0;
    const to = parseMoment(query.get("end_time") ?? "") || now;
    return dailyCosts(world, namedPlan(call), numberIn(query, "type"), now)
      .filter(({ day }) => day >= from && day <= to)
      .map(({ day, yuan }) => ({ date: dateText(day), total_price: yuan }));
  }),

  route("GET /farm/production/cost/log/data/total/chart/sector/:farm_id/:plan_id", (call) =>
    costShares(call.world, namedPlan(call), call.now),
  ),
];
