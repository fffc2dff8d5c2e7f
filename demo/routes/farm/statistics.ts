import { numberIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { cropsOf, typeOfCrop } from "../../world/crops";
import { dailyCounts, hotRegionsOf, INPUT_CLASSES, inputWarningsOf } from "../../world/farmFigures";
import { productionOn } from "../../world/productions";
import { DAY, startOfMonth } from "../../world/time";
import { managedFarm } from "./managed";

const [MAN, WOMAN] = [0, 1];
const [IN_PRODUCTION, IDLE] = [2, 3];

/** How many days before today a `cycle` begins: 2 is a week, 3 a month, 4 a year. */
function daysBack(cycle: number, now: number) {
  const lastMonth = Math.round((startOfMonth(now) - startOfMonth(now, -1)) / DAY);
  return [6, lastMonth, 365][cycle - 2] ?? refuse(400, "参数错误 cycle");
}

function landsWithPlans(call: Call<"farm_id">) {
  return call.world.landsOf(managedFarm(call).id).map(({ land_parcel_id, land_parcel_name }) => {
    const plan = productionOn(call.world, land_parcel_id);
    return {
      land_id: land_parcel_id,
      land_parcel_name,
      production_name: plan?.production_name,
      brand_name: plan?.brand_name,
      planting_time: plan?.planting_time && plan.planting_time * 1000,
      harvest_time: plan && plan.harvest_time * 1000,
    };
  });
}

const countsByDay = (field: string, most: number) => (call: Call<"farm_id">) => {
  const days = daysBack(numberIn(call.query, "cycle"), call.now);
  return dailyCounts(call.world, managedFarm(call).id, { field, most }, days, call.now);
};

export const farmStatisticsRoutes = [
  route("GET /farm/production/amount/:farm_id", (call) => {
    const { id } = managedFarm(call);
    const plans = [...call.world.productions.values()].filter((plan) => plan.farm_id === id);
    const harvested = plans.filter((plan) => plan.harvested).length;
    return {
      production_count: plans.length,
      production_un_collected_count: plans.length - harvested,
      production_collected_count: harvested,
    };
  }),

  route("GET /farm/v2/first/page/farm/land/total/:farm_id", (call) => {
    const lands = landsWithPlans(call);
    return { land_amount: lands.length, in_production_land: lands.filter((land) => land.production_name).length };
  }),

  route("GET /farm/v2/first/page/farm/land/production/list/:farm_id", (call) => {
    const type = numberIn(call.query, "type");
    const lands = landsWithPlans(call).filter((land) => type !== (land.production_name ? IDLE : IN_PRODUCTION));
    return page(lands, call.query);
  }),

  route("GET /farm/v2/first/page/crop/total/group/by/classify/:farm_id", (call) => {
    const crops = cropsOf(call.world, managedFarm(call).id);
    const classes = crops.map((crop) => typeOfCrop(crop)?.crop_main_classify_name ?? "其他");
    const crop_amount_by_group = [...new Set(classes)].map((name) => ({
      crop_main_classify_name: name,
      crop_amount: classes.filter((other) => other === name).length,
    }));
    return { crop_amount_by_group };
  }),

  route("GET /farm/v2/first/page/inputs/chart/sector/:farm_id", (call) =>
    Object.entries(INPUT_CLASSES[managedFarm(call).id] ?? {}).map(([classify_name, inputs_amount]) => ({
      classify_name,
      inputs_amount,
    })),
  ),

  route("GET /farm/inputs/warning/list/:farm_id", (call) =>
    page(inputWarningsOf(call.world, managedFarm(call).id), call.query),
  ),

  route("GET /farm/device/v2/device/statistics/:farm_id", (call) => {
    const { id } = managedFarm(call);
    const devices = call.world.devicesWhere((device) => device.farm_id === id);
    return [...new Set(devices.map((device) => device.device_type))].map((device_type) => {
      const ofType = devices.filter((device) => device.device_type === device_type);
      const online = ofType.filter((device) => device.status === "online");
      return { device_type, device_count: ofType.length, online_count: online.length };
    });
  }),

  route("GET /farm/v2/first/page/staff/chart/sector/:farm_id", (call) => {
    const staff = managedFarm(call).authorised.map((id) => call.world.user(id));
    const count = (wanted: number) => staff.filter(({ sex }) => sex === wanted).length;
    return { men: count(MAN), women: count(WOMAN) };
  }),

  route("GET /farm/v2/first/page/trace/source/visit/hot/area/:farm_id", (call) =>
    hotRegionsOf(call.world, managedFarm(call).id),
  ),

  route("GET /farm/v2/first/page/trace/source/visit/num/groupByDate/:farm_id", countsByDay("visit_amount", 80)),
  route("GET /farm/v2/first/page/farm/visit/num/:farm_id", countsByDay("visit_num", 36)),
  route("GET /farm/v2/first/page/farm/share/num/:farm_id", countsByDay("share_num", 8)),
];
