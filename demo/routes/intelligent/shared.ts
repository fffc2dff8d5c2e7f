import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import type { Call } from "../../route";
import { parseMoment } from "../../world/time";
import type { RuleSettings } from "../../world/warnings/rules";

/** Warnings are for those who look after a device, also when its data are public. */
export function tendedDevice({ world, user }: Call, id: string | undefined) {
  const device = world.device(id);
  const tends = world.relation(user, device) !== 0 || world.mayManage(user, device.farm_id);
  return tends ? device : refuse(403, "权限不足");
}

export function tendedFarm({ world, user }: Call, id: string | null) {
  const farm = world.farm(id);
  return world.mayManage(user, farm.id) ? farm : refuse(403, "权限不足");
}

export function tendedLand(call: Call, id: string | null | undefined) {
  const land = call.world.land(id);
  tendedFarm(call, land.farm_id);
  return land;
}

/** What the editors of instant rules may set. */
export function ruleSettings(body: unknown): RuleSettings {
  const { name, able = 1, warning_tips = 0, message_tips = 0, ...rest } = fieldsOf<RuleSettings>(body);
  const { time_setting = {}, value_setting } = rest;
  if (!name?.trim()) refuse(400, "预警名称不能为空");
  if (!Array.isArray(value_setting) || value_setting.length === 0) refuse(400, "阈值不能为空");
  return { name, able, warning_tips, message_tips, time_setting, value_setting };
}

/** Lets pass what was raised between `start_time` and `end_time` of the query; an empty end is open. */
export function raisedWithin(query: URLSearchParams) {
  const momentOf = (name: string, open: number) => {
    const text = query.get(name);
    return text ? parseMoment(text) || refuse(400, "时间格式错误") : open;
  };
  const [from, to] = [momentOf("start_time", 0), momentOf("end_time", Number.POSITIVE_INFINITY)];
  return ({ collect_time }: { collect_time: number }) => collect_time >= from && collect_time <= to;
}
