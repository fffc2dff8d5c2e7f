import { type ParamsOf, rowsOf } from "@/common";
import type { WarnRuleRecord } from "@/records";
import { type Draft, EVERY_DAY, ruleFormOf, withHours } from "../rule";

export type LandRule = Draft<WarnRuleRecord>;

/** What `warning_tips` is in a land's rule. */
export const SOUND_ON = 1;

/** The stored rule, or a new one that may start from a template. */
export function startingRule(params: ParamsOf<"AddLandForewarning">): LandRule {
  const { mode, warnInfo, template } = params;
  if (mode === "alter" && warnInfo) return ruleFormOf(warnInfo);
  return {
    name: template?.name ?? "",
    able: 1,
    warning_tips: SOUND_ON,
    message_tips: 0,
    farm_id: params.farmID,
    land_id: params.landID,
    land_name: params.landName,
    time_setting: withHours({ effect_day_setting: EVERY_DAY }),
    notification_user_setting: [],
    value_setting: rowsOf(template?.value_setting),
  };
}

/** What a new rule still lacks. */
export function complaintAbout({ name, notification_user_setting, value_setting }: LandRule): string | undefined {
  if (!name.trim()) return "请填写预警名称";
  if (!notification_user_setting?.length) return "请选择通知人员";
  if (!value_setting?.length) return "请设置阈值";
}
