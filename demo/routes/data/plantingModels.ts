import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { round } from "../../world/lists";
import {
  DEGREES_A_DAY,
  grownDays,
  hasModel,
  modelValue,
  photosOfLand,
  plantedOn,
  QUANTITIES,
  stagesFrom,
  weatherOfLand,
} from "../../world/plantingModels";
import { countyOf } from "../../world/regions";
import { startOfDay } from "../../world/time";
import { momentIn } from "../device/readable";
import { tendedFarm, tendedLand } from "../intelligent/shared";

const [TEMPERATURE, RAIN, LIGHT_TIME] = [1, 5, 23];
const [MAX, SUM] = [3, 5];

const tendedLandId = (call: Call<"land_id">) => tendedLand(call, call.params.land_id).land_parcel_id;

/** From the first second of one day of the query to the last of another, or to now. */
const daysIn = ({ query, now }: Call, first: string, last: string) =>
  [momentIn(query, first), Math.min(now, startOfDay(momentIn(query, last), 1) - 1)] as const;

function modelOf(call: Call<"land_id" | "life_cycle_id">) {
  const landId = tendedLandId(call);
  if (!hasModel(landId) || call.params.life_cycle_id !== `${landId}-cycle`) refuse(404, "地块未绑定种植模型");
  const planted = plantedOn(call.world, landId);
  const period = daysIn(call, "start_planting_time", "end_planting_time");
  return { landId, planted, period, days: grownDays(planted, ...period) };
}

function weatherSummary({ world, now }: Call, landId: string, period: readonly [number, number]) {
  const weather = weatherOfLand(world, landId, now);
  const samples = weather.history(...period);
  const byWarmth = samples.slice(0, samples.length).sort((a, b) => Number(a[TEMPERATURE]) - Number(b[TEMPERATURE]));
  const [coldest, warmest] = [byWarmth[0], byWarmth.at(-1)];
  const daily = weather.statistics(...period, startOfDay);
  const total = (type: number, position: number) =>
    round(
      (daily[type] ?? []).reduce((sum, row) => sum + (row[position] ?? 0), 0),
      1,
    );
  const extremes = {
    max_air_tem: warmest?.[TEMPERATURE],
    max_air_tem_collect_time: warmest?.[0],
    min_air_tem: coldest?.[TEMPERATURE],
    min_air_tem_collect_time: coldest?.[0],
  };
  return [
    { key: "temp_summary", name: "温度", value: extremes, unit: "°C" },
    { key: "total_light_time", name: "光照时长", value: total(LIGHT_TIME, MAX), unit: "h" },
    { key: "total_rain", name: "累计降雨", value: total(RAIN, SUM), unit: "mm" },
  ];
}

export const plantingModelRoutes = [
  route("GET /data/land/planting/model/v2/land/info/model/:farm_id", (call) => {
    const { world, params } = call;
    tendedFarm(call, params.farm_id);
    const { province_name, city_name, county_name, town_name } = countyOf(world.farm(params.farm_id).region_id) ?? {};
    const address = { province_name, city_name, county_name, town_name };
    return world
      .landsOf(params.farm_id)
      .filter(({ land_parcel_id }) => hasModel(land_parcel_id))
      .map(({ land_parcel_id: id, farm_id, land_parcel_name }) => ({
        id,
        farm_id,
        land_parcel_name,
        life_cycle_id: `${id}-cycle`,
        transplanting_time: id === "L103" ? null : plantedOn(world, id) * 1000,
        ...address,
      }));
  }),

  route("GET /data/land/planting/model/v2/current/dynamic/:land_id/:life_cycle_id", (call) => {
    const { landId, period, days } = modelOf(call);
    const last = days.at(-1);
    if (!last) return {};
    const warmth = {
      key: "accumulated_temp",
      name: "有效积温",
      value: round(days.length * DEGREES_A_DAY, 1),
      unit: "°C",
    };
    return {
      accumulated_model_info: QUANTITIES.map((quantity) => {
        const { key, name, unit } = quantity;
        return { key, name, unit, value: modelValue(quantity, last.age) };
      }),
      basic_accumulated_info: [warmth, ...weatherSummary(call, landId, period)],
    };
  }),

  route("GET /data/land/planting/model/v2/chart/dynamic/:land_id/:life_cycle_id", (call) => {
    const { planted, days } = modelOf(call);
    const seriesOf = (quantity: (typeof QUANTITIES)[number]) =>
      days.map(({ day, age }) => ({
        [day]: {
          value: modelValue(quantity, age),
          basic_accumulated_data: round((age + 1) * DEGREES_A_DAY, 1),
          unit: quantity.unit,
        },
      }));
    return {
      chart_list: Object.fromEntries(QUANTITIES.map((quantity) => [quantity.key, seriesOf(quantity)])),
      cycle_info_list: stagesFrom(planted),
    };
  }),

  route("GET /data/land/device/data/v2/day/chart/:land_id", (call) =>
    weatherOfLand(call.world, tendedLandId(call), call.now).statistics(
      ...daysIn(call, "start_time", "end_time"),
      startOfDay,
    ),
  ),

  route("GET /data/land/device/data/v2/images/:land_id", (call) => {
    const { world, query, now } = call;
    const from = query.has("start_time") ? momentIn(query, "start_time") : 0;
    const to = query.has("end_time") ? momentIn(query, "end_time") : now;
    const photos = photosOfLand(world, tendedLandId(call)).filter((photo) => photo[0] >= from && photo[0] <= to);
    return page(photos, query);
  }),
];
