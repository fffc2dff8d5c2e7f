import { type Call, route } from "../../route";
import type { Farm } from "../../world/farms";
import { countyOf } from "../../world/regions";
import { MINUTE, timeText } from "../../world/time";
import { dailyForecast, hourlyForecast, weatherAt } from "../../world/weather";

/** The feed's answer for a farm: its place and the given part, or nothing for a farm without weather. */
function report({ world, params }: Call<"farm_id">, part: (farm: Farm) => object) {
  const farm = world.farm(params.farm_id);
  if (!farm.has_weather) return {};
  const county = countyOf(farm.region_id);
  const basic = { location: county?.county_name, parent_city: county?.city_name, admin_area: county?.province_name };
  return { basic, ...part(farm) };
}

export const weatherRoutes = [
  route("GET /farmweather/weather/now/:farm_id", (call) => {
    const collect_time = timeText(call.now - (call.now % (10 * MINUTE))).slice(0, 16);
    return report(call, (farm) => ({ now: { ...weatherAt(call.world, farm, call.now), collect_time } }));
  }),
  route("GET /farmweather/weather/hourly/:farm_id", (call) =>
    report(call, (farm) => ({ hourly: hourlyForecast(call.world, farm, call.now) })),
  ),
  route("GET /farmweather/weather/daily/:farm_id", (call) =>
    report(call, (farm) => ({ daily_forecast: dailyForecast(call.world, farm, call.now) })),
  ),
];
