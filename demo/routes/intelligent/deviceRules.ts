import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { putFirst } from "../../world/lists";
import { type DeviceRule, ruleOrigin } from "../../world/warnings/rules";
import { ruleSettings, tendedDevice } from "./shared";

function namedRule(call: Call<"id">) {
  const rule = call.world.deviceRules.get(call.params.id) ?? refuse(404, "预警不存在");
  tendedDevice(call, rule.device_id);
  return rule;
}

export const deviceRuleRoutes = [
  route("GET /intelligent/device/warning/config/v2/:device_id/:device_type", (call) => {
    const { device_id } = tendedDevice(call, call.params.device_id);
    const rules = [...call.world.deviceRules.values()];
    return { instant_warning_config_list: rules.filter((rule) => rule.device_id === device_id) };
  }),

  route("POST /intelligent/device/warning/instant", (call) => {
    const { world, user, body, now } = call;
    const sent = fieldsOf<DeviceRule>(body);
    const { device_id, device_type } = tendedDevice(call, sent.device_id);
    const rule = { ...ruleSettings(body), ...ruleOrigin(world.newId("W"), user, now) };
    putFirst(world.deviceRules, rule.id, { ...rule, device_id, device_type, template_id: sent.template_id });
    return rule.id;
  }),

  route("PUT /intelligent/device/warning/instant/:id", (call) => {
    Object.assign(namedRule(call), ruleSettings(call.body));
  }),

  route("DELETE /intelligent/device/warning/instant/:id", (call) => {
    call.world.deviceRules.delete(namedRule(call).id);
  }),

  route("PUT /intelligent/device/warning/instant/able/:id", (call) => {
    namedRule(call).able = 1;
  }),

  route("PUT /intelligent/device/warning/instant/disable/:id", (call) => {
    namedRule(call).able = 0;
  }),
];
