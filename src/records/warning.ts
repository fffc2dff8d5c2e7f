/** A forewarning rule of a land or a device. */
export interface WarnRuleRecord {
  id: string;
  name: string;
  value_setting?: WarnThresholdRecord[];
}

/** Ranges of several data types, with their symptom and the action to take. */
export interface WarnThresholdRecord {
  symptom: string;
  action?: string;
}

/** A named set of thresholds. */
export interface WarnTemplateRecord {
  id: string;
  name: string;
  value_setting: WarnThresholdRecord[];
}

/** A threshold of one data type: limits, or a difference to other devices or to its own average. */
export interface ValueThresholdRecord {
  type_represent: number;
  type_name: string;
  max_value?: number | string | null;
  min_value?: number | string | null;
  check_value?: number | string;
  target_device_list?: ReferenceDeviceRecord[];
}

export interface ReferenceDeviceRecord {
  device_id: string;
  device_type: number;
  device_name: string;
  version?: number;
}

export interface LandWarningCountRecord {
  land_parcel_id: string;
  land_parcel_name: string;
}

export interface DeviceWarningCountRecord {
  device_id: string;
  device_type: number;
  name: string;
}
