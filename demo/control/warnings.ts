// No rule is ever evaluated. Here a device acts as if it had measured a value inside a rule's first threshold.
import type { Demo } from "../demo";
import { tell } from "../news";
import { refuse } from "../reply";
import { DATA_TYPES } from "../world/dictionaries";
import { round } from "../world/lists";
import type { DeviceRule, LandRule, RuleSettings } from "../world/warnings/rules";

const newestInForce = <Rule extends DeviceRule | LandRule>(rules: Map<string, Rule>) =>
  [...rules.values()].sort((a, b) => b.create_at - a.create_at).find(({ able }) => able === 1) ??
  refuse(404, "no rule is switched on");

/** A value just inside the rule's first interval, and the limit that it has passed on its way there. */
function breachOf({ name, value_setting: [threshold] }: RuleSettings) {
  const interval = threshold?.data_type_defined_list[0] ?? refuse(400, "the rule has no interval");
  const type = DATA_TYPES.get(Number(interval.data_type)) ?? refuse(400, "the rule's data type is unknown");
  const [low, high] = [Number(interval.set_min_range), Number(interval.set_max_range)];
  const margin = (high - low) / 30;
  const hasRisen = low > type.min_range;
  const current_value = round(hasRisen ? low + margin : high - margin, 1);
  const advice = threshold?.action ? `，${threshold.action}` : "";
  return {
    words: `触发“${name}”：${type.name}${current_value}${type.unit}${advice}`,
    measured: {
      type_represent: type.type,
      type_name: type.name,
      current_value,
      setting_max_value: hasRisen ? low : null,
      setting_min_value: hasRisen ? null : high,
    },
  };
}

const unreadEntry = (demo: Demo, id: string, warn_setting_id: string, message: string) => ({
  id: demo.world.newId(id),
  warn_setting_id,
  message,
  collect_time: Math.floor(demo.now() / 1000),
  read_status: 0,
});

/** Sets off the newest rule that is switched on: it logs a warning, and its people are told. */
export const setOffNewestRule = {
  device(demo: Demo) {
    const { world } = demo;
    const rule = newestInForce(world.deviceRules);
    const { device_id, device_type, name, owner_id, authorised } = world.device(rule.device_id);
    const message = `${name ?? "设备"}${breachOf(rule).words}`;
    world.deviceWarnings.unshift({ ...unreadEntry(demo, "WD", rule.id, message), device_id });
    const about = { device_id, device_type };
    return { message, sent: tell(demo, [owner_id, ...authorised], { kind: "deviceWarning", message, about }) };
  },

  land(demo: Demo) {
    const { world } = demo;
    const rule = newestInForce(world.landRules);
    const { land_parcel_id: land_id, land_parcel_name, farm_id } = world.land(rule.land_id);
    const { words, measured } = breachOf(rule);
    const message = `${land_parcel_name}${words}`;
    const entry = unreadEntry(demo, "WL", rule.id, message);
    world.landWarnings.unshift({ ...entry, land_id, warn_name: rule.name, ...measured });
    const audience = [world.farm(farm_id).owner_id, ...rule.notification_user_setting.map(({ user_id }) => user_id)];
    return { message, sent: tell(demo, audience, { kind: "landWarning", message }) };
  },
};
