import { openRoute } from "../route";
import type { World } from "../world";
import { pointOfFarm } from "../world/farms";
import { bdToGcj, distance, gcjToBd, gcjToWgs, type Point, wgsToGcj } from "../world/geo";
import { addressOf, COUNTIES, nearestCounty } from "../world/regions";

const NOT_FOUND = { status: 1, msg: "无相关结果" };

function locationOf(wgs: Point) {
  const { lat, lon } = gcjToBd(wgsToGcj(wgs));
  return { lat, lng: lon };
}

/** Finds a farm by its name or address, else the most exact region that the text names. */
function pointOf(world: World, text: string): Point | undefined {
  const farm = [...world.farms.values()].find(({ farm_name, address }) => text === farm_name || text === address);
  if (farm) return pointOfFarm(farm);
  const levels = ["town_name", "county_name", "city_name", "province_name"] as const;
  return levels.flatMap((level) => COUNTIES.filter((county) => text.includes(county[level].slice(0, 2))))[0];
}

function toWgs(point: Point, coordtype: string | null) {
  if (coordtype === "wgs84ll") return point;
  return gcjToWgs(coordtype === "gcj02ll" ? point : bdToGcj(point));
}

function describe(wgs: Point) {
  const county = nearestCounty(wgs);
  const houseNumber = 1 + (Math.round(distance(county, wgs) / 20) % 400);
  return { location: locationOf(wgs), formatted_address: `${addressOf(county)}丰收路${houseNumber}号` };
}

export const geocoderRoutes = [
  openRoute("GET /geocoder/v2", ({ world, query }) => {
    if (query.get("ak") !== "demo") return { status: 200, message: "AK有误" };
    if (query.has("address")) {
      const point = pointOf(world, query.get("address") ?? "");
      return point ? { status: 0, result: { location: locationOf(point) } } : NOT_FOUND;
    }
    const [lat = Number.NaN, lon = Number.NaN] = (query.get("location") ?? "").split(",").map(Number.parseFloat);
    if (!Number.isFinite(lat + lon)) return NOT_FOUND;
    return { status: 0, result: describe(toWgs({ lat, lon }, query.get("coordtype"))) };
  }),
];
