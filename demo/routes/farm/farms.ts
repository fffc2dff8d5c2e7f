import { passes } from "../../input";
import { route } from "../../route";
import { farmDetails, farmRow } from "../../views/farm";
import type { Farm } from "../../world/farms";
import { addressOf, countyOf } from "../../world/regions";

const ORDERS: Record<string, (a: Farm, b: Farm) => number> = {
  create_at_order: (a, b) => a.create_at - b.create_at,
  farm_name_order: (a, b) => a.farm_name.localeCompare(b.farm_name, "zh"),
};

function inOrder(farms: Farm[], query: URLSearchParams) {
  const [key, compare] = Object.entries(ORDERS).find(([name]) => query.get(name)) ?? [];
  if (!key || !compare) return farms;
  return farms.sort(query.get(key) === "desc" ? (a, b) => compare(b, a) : compare);
}

function isInRegionNamed(farm: Farm, name: string | null) {
  const county = countyOf(farm.region_id);
  if (!name || !county) return !name;
  return (
    addressOf(county).includes(name) || (county.province_name + county.city_name + county.county_name).includes(name)
  );
}

export const farmRoutes = [
  route("GET /farm/farm/v2/list", ({ world, user, query, now }) => {
    const wanted = (farm: Farm) =>
      passes(query, "owner", world.relation(user, farm)) &&
      farm.farm_name.includes(query.get("farm_name") ?? "") &&
      isInRegionNamed(farm, query.get("region_name"));
    return inOrder(world.farmsOf(user).filter(wanted), query).map((farm) => farmRow(world, user, farm, now));
  }),

  route("GET /farm/farm/v2/base/info/:farm_id", ({ world, user, params }) => {
    const farm = world.farm(params.farm_id);
    const reviews = [...world.comments.values()].filter(
      ({ subject_id, host_id }) => subject_id === farm.id && !host_id,
    );
    return { ...farmDetails(user, farm), review_num: reviews.length };
  }),
];
