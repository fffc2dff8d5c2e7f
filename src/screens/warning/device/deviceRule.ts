import { rowsOf } from "@/common";
import type { ComparativeForewarningRecord, DeviceRef, WarnRuleRecord, WarnTemplateRecord } from "@/records";
import { type Draft, EVERY_DAY, withHours } from "../rule";

/** What `warning_tips` is in a device's rule. */
const SOUND_ON = 2;

export const alarmModes = (sms: boolean) => ({ warning_tips: SOUND_ON, message_tips: Number(sms) });

export const newInstantRule = (device: DeviceRef, template?: WarnTemplateRecord | null): Draft<WarnRuleRecord> => ({
  able: 1,
  name: template?.name ?? "",
  template_id: template?.id,
  ...device,
  value_setting: rowsOf(template?.value_setting),
  ...alarmModes(false),
  time_setting: withHours(),
});

export const newComparativeRule = (device: DeviceRef): Draft<ComparativeForewarningRecord> => ({
  able: 1,
  ...device,
  message_tips: 0,
  operation: "",
  threshold_list: [],
  threshold_target_list: [],
  threshold_trend_list: [],
  time_setting: withHours({ effect_day_setting: EVERY_DAY }),
  warn_name: "",
  warning_tips: SOUND_ON,
});

export function complaintAbout(name: string | undefined, thresholds: readonly unknown[]): string | undefined {
  if (thresholds.length === 0) return "未设定阈值";
  if (!name) return "未设置预警名称";
}
