import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { measuredTypes, sourcesOf } from "../../world/collected";
import { type LandRule, ruleOrigin } from "../../world/warnings/rules";
import { visibleFarm } from "../farm/visible";
import { ruleSettings, tendedLand } from "./shared";

function namedRule(call: Call<"id">) {
  const rule = call.world.landRules.get(call.params.id) ?? refuse(404, "预警不存在");
  tendedLand(call, rule.land_id);
  return rule;
}

const ruleOf = ({ world }: Call, landId: string) =>
  [...world.landRules.values()].find(({ land_id }) => land_id === landId);

function landSettings(body: unknown) {
  const { notification_user_setting = [] } = fieldsOf<LandRule>(body);
  return { ...ruleSettings(body), notification_user_setting };
}

export const landRuleRoutes = [
  route("GET /intelligent/land/warning/instant/land/:land_id", (call) => {
    const { land_parcel_id, farm_id } = call.world.land(call.params.land_id);
    // Whoever visits a shared farm's land asks this too; its rule is not theirs to see.
    return call.world.mayManage(call.user, visibleFarm(call, farm_id).id) ? ruleOf(call, land_parcel_id) : null;
  }),

  route("POST /intelligent/land/warning/instant", (call) => {
    const { world, user, body, now } = call;
    const land = tendedLand(call, fieldsOf<LandRule>(body).land_id);
    const { farm_id, land_parcel_id: land_id, land_parcel_name: land_name } = land;
    if (ruleOf(call, land_id)) refuse(400, "此地块已有预警");
    const rule = { ...landSettings(body), ...ruleOrigin(world.newId("W"), user, now), farm_id, land_id, land_name };
    world.landRules.set(rule.id, rule);
    return rule.id;
  }),

  route("PUT /intelligent/land/warning/instant/:id", (call) => {
    Object.assign(namedRule(call), landSettings(call.body));
  }),

  route("DELETE /intelligent/land/warning/instant/:id", (call) => {
    call.world.landRules.delete(namedRule(call).id);
  }),

  route("PUT /intelligent/land/warning/instant/able/:id", (call) => {
    namedRule(call).able = 1;
  }),

  route("PUT /intelligent/land/warning/instant/disable/:id", (call) => {
    namedRule(call).able = 0;
  }),

  route("POST /intelligent/land/warning/instant/field/setting", (call) => {
    const { world } = call;
    const landIds = listOf(call.body).map((id) => tendedLand(call, id).land_parcel_id);
    const devices = world.devicesWhere(({ land_id }) => landIds.includes(land_id ?? ""));
    const types = devices.flatMap((device) => sourcesOf(world, device)).flatMap(measuredTypes);
    return [...new Set(types)].map((data_type) => ({ data_type }));
  }),
];
