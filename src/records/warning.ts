import type { DeviceRef } from "./device";
import type { DataTypeRecord } from "./dictionaries";
import type { RelatedUserRecord } from "./user";

/** When a rule holds. */
export interface WarnTimeSetting {
  /** Epoch seconds; both 0 means every day. */
  effect_day_setting?: { effect_start_day: number; effect_end_day: number } | null;
  /** Whole hours from 0 to 24. */
  effect_hour_setting?: { effect_start_hour?: number | null; effect_end_hour?: number | null } | null;
}

/** What rules of every kind have. A new rule has no `id` yet. */
interface RuleSettings extends Partial<DeviceRef> {
  /** 1 on, 0 off. */
  able?: number;
  /** Vibration and sound: 2 for a device, 1 for a land. */
  warning_tips?: number;
  /** 1 when the warning also goes by SMS. */
  message_tips?: number;
  time_setting?: WarnTimeSetting | null;
}

/** A forewarning rule of a land or a device that watches the latest values. */
export interface WarnRuleRecord extends RuleSettings {
  id: string;
  name: string;
  value_setting?: WarnThresholdRecord[] | null;
  template_id?: string;
  farm_id?: string;
  land_id?: string;
  land_name?: string;
  /** Who is told of a land's warnings. */
  notification_user_setting?: RelatedUserRecord[] | null;
  /** 0 until the rule has expired. */
  effect?: number | null;
  check_count?: number | null;
  user_nick_name?: string | null;
  /** Epoch milliseconds, or a date text. */
  create_at?: number | string | null;
}

/** A rule that compares a device with its surroundings or its own average; the list that is filled tells which. */
export interface ComparativeForewarningRecord extends RuleSettings {
  id: string;
  warn_name: string;
  /** What to do when warned. */
  operation?: string | null;
  threshold_list?: ValueThresholdRecord[] | null;
  threshold_target_list?: ValueThresholdRecord[] | null;
  threshold_trend_list?: ValueThresholdRecord[] | null;
}

/** The interval in which one data type raises the alarm, with a copy of its entry in the dictionary. */
export interface AlarmIntervalRecord extends Partial<DataTypeRecord> {
  data_type: number;
  set_min_range: number;
  set_max_range: number;
}

export interface MonthRangeRecord {
  start_month: number;
  end_month: number;
}

/** Ranges of several data types, with their symptom and the action to take. */
export interface WarnThresholdRecord {
  symptom: string;
  action?: string | null;
  data_type_defined_list?: AlarmIntervalRecord[] | null;
  /** None means all year. */
  time_setting_list?: MonthRangeRecord[] | null;
}

/** A named set of thresholds. */
export interface WarnTemplateRecord {
  id: string;
  name: string;
  crop_sub_classify_name?: string | null;
  value_setting?: WarnThresholdRecord[] | null;
}

/** A threshold of one data type: limits, or a difference to other devices or to its own average. */
export interface ValueThresholdRecord {
  type_represent: number;
  type_name: string;
  max_value?: number | string | null;
  min_value?: number | string | null;
  check_value?: number | string;
  target_device_list?: ReferenceDeviceRecord[];
  /** What the device, or the reference devices, read when the threshold was set. */
  current_Value?: number | string | null;
  avg_value?: number | string | null;
}

/** A device near another that collects the same data type. */
export interface ReferenceDeviceRecord extends DeviceRef {
  device_name: string;
  version?: number;
  status?: string | null;
  /** In kilometres. */
  distance?: number | null;
  current_value?: number | null;
}

/** One raised warning. */
export interface WarnLogRecord {
  id: number | string;
  message?: string | null;
  /** Epoch seconds. */
  collect_time?: number | null;
  /** 0 unread, 1 read. */
  read_status?: number | null;
}

/** One raised warning of a land, with the value and the limits that raised it. */
export interface WarningPushRecord {
  id?: number | string;
  warn_name?: string | null;
  land_parcel_name?: string | null;
  /** Epoch seconds. */
  collect_time?: number | null;
  type_represent: number;
  type_name?: string | null;
  current_value?: number | string | null;
  setting_max_value?: number | string | null;
  setting_min_value?: number | string | null;
}

/** A warning that the stock of an input runs low. */
export interface InputWarningRecord {
  id: number | string;
  /** A text that is shown as it is. */
  create_at?: string | null;
  warning_desc?: string | null;
}

export interface LandWarningCountRecord {
  land_parcel_id: string;
  land_parcel_name: string;
  happen_count?: number | null;
}

export interface DeviceWarningCountRecord {
  device_id: string;
  device_type: number;
  name: string;
  happen_count?: number | null;
}

type WarnFields = { device_warn_field_list?: { data_type: number }[] | null } | null;

/** The fields that warnings can watch, by device id, then by sensor; those of plain devices by device type. */
export type WarnFieldsRecord = Partial<
  Record<`${"node" | "transfer" | "vesk"}_field_config_list`, Record<string, Record<string, WarnFields>>>
> & {
  fix_device_config_list?: Record<number, WarnFields>;
};
