import { textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { World } from "../../world";
import type { Land } from "../../world/lands";
import { type LandWarning, todaysWarnings } from "../../world/warnings/logs";
import { raisedWithin, tendedFarm, tendedLand } from "./shared";

const warningsOn = (world: World, lands: Land[]) =>
  world.landWarnings.filter(({ land_id }) => lands.some((land) => land.land_parcel_id === land_id));

const withLandName = ({ world }: Call, warning: LandWarning) => ({
  ...warning,
  land_parcel_name: world.land(warning.land_id).land_parcel_name,
});

export const landWarningRoutes = [
  route("GET /intelligent/land/warning/instant/log/list", (call) => {
    const { world, query } = call;
    const landId = query.get("land_id");
    const lands = landId ? [tendedLand(call, landId)] : world.landsOf(tendedFarm(call, textIn(query, "farm_id")).id);
    return page(warningsOn(world, lands), query);
  }),

  route("GET /intelligent/land/warning/instant/log/unread/count", (call) => {
    const rule = call.world.landRules.get(textIn(call.query, "warn_id")) ?? refuse(404, "预警不存在");
    const warnings = warningsOn(call.world, [tendedLand(call, rule.land_id)]);
    return warnings.filter(({ warn_setting_id, read_status }) => warn_setting_id === rule.id && !read_status).length;
  }),

  route("GET /intelligent/land/warning/instant/happen/summary/chart/:farm_id", (call) => {
    const { world, params, query } = call;
    const inPeriod = raisedWithin(query);
    return world.landsOf(tendedFarm(call, params.farm_id).id).flatMap((land) => {
      const { land_parcel_id, land_parcel_name } = land;
      const happen_count = warningsOn(world, [land]).filter(inPeriod).length;
      return happen_count ? { land_parcel_id, land_parcel_name, happen_count } : [];
    });
  }),

  route("GET /intelligent/warning/latest/exception/:land_id", (call) => {
    const { land_parcel_id } = tendedLand(call, call.params.land_id);
    return todaysWarnings(call.world, land_parcel_id).map((warning) => withLandName(call, warning));
  }),

  route("GET /intelligent/warning/history/exception/:land_id", (call) => {
    const warnings = warningsOn(call.world, [tendedLand(call, call.params.land_id)]);
    return page(
      warnings.map((warning) => withLandName(call, warning)),
      call.query,
    );
  }),
];
