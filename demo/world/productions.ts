import { fieldCrop, isFieldCrop } from "./fieldSeasons";
import { cropOfLand, landId } from "./lands";
import { inTurn, range, tableOf } from "./lists";
import type { Setting } from "./setting";

/** A production plan: one crop on some lands, from planting to harvest. */
export interface Production {
  id: string;
  farm_id: string;
  production_name: string;
  brand_name: string;
  land_ids: string[];
  /** What is planted, where that is not the whole of its lands. */
  parcels?: { area: number; area_unit_name: string }[];
  planting_time: number | null;
  /** As planned; a running plan may be past it. */
  harvest_time: number;
  harvested: boolean;
}

/** The plans of a farm take turns on its first lands; the harvested ones come last. */
const PLANS = [
  { farm_id: "F1", running: 45, harvested: 3, lands: 18 },
  { farm_id: "F4", running: 4, harvested: 0, lands: 4 },
  { farm_id: "F5", running: 1, harvested: 0, lands: 1 },
  { farm_id: "F6", running: 8, harvested: 0, lands: 8 },
];

const ROUNDS = ["一", "二", "三"];

/** What the plan with that index grows or has grown on a farm's nth land, and from when until when. */
function grownOn(world: Setting, n: number, index: number, harvested: boolean) {
  const brand_name = cropOfLand(n);
  if (isFieldCrop(brand_name)) return fieldCrop(brand_name, index, world.day(harvested ? -260 : 0));
  const daysAgo = (harvested ? 200 : 20) + ((index * 7) % 60);
  return { brand_name, planting_time: world.day(-daysAgo), harvest_time: world.day(120 - daysAgo) };
}

export function seedProductions(world: Setting): Map<string, Production> {
  const special: Record<string, Partial<Production>> = {
    P2: {
      parcels: [
        { area: 2, area_unit_name: "亩" },
        { area: 1, area_unit_name: "公顷" },
      ],
    },
    P3: { planting_time: world.day(-130), harvest_time: world.day(-10) },
    P5: { planting_time: null },
  };
  const plans = PLANS.flatMap(({ farm_id, running, harvested, lands }) =>
    range(0, running + harvested - 1).map((index) => {
      const land = (index % lands) + 1;
      const harvested = index >= running;
      const crop = grownOn(world, land, index, harvested);
      return {
        farm_id,
        production_name: `${land}号地${crop.brand_name}第${inTurn(ROUNDS, Math.floor(index / lands))}批`,
        land_ids: [landId(farm_id, land)],
        harvested,
        ...crop,
      };
    }),
  );
  return tableOf(
    plans.map((plan, index) => ({ id: `P${index + 1}`, ...plan, ...special[`P${index + 1}`] })),
    (plan) => plan.id,
  );
}

/** The first running plan that uses a land; an idle land has none. */
export const productionOn = (world: { productions: Map<string, Production> }, land_id: string) =>
  [...world.productions.values()].find((plan) => !plan.harvested && plan.land_ids.includes(land_id));
