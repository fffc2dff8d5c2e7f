import type { DeviceRecord, DeviceRef } from "./device";
import type { RelatedUserRecord } from "./user";
import type { ValueThresholdRecord } from "./warning";

type TimeOfDay = { hour: number; minute: number };

/** An output runs again and again within a daily window. */
export interface ControllerPeriodRecord {
  start_time: TimeOfDay;
  end_time: TimeOfDay;
  /** Seconds from one run to the next. */
  interval: number;
  /** Seconds of one run. */
  duration: number;
  /** Seven flags, Monday first. */
  week: number[];
}

/** An output runs once a day. */
export interface ControllerTimerRecord extends Pick<ControllerPeriodRecord, "duration" | "week"> {
  time: TimeOfDay;
}

/** One output of a controller. */
export interface ControllerButtonRecord {
  id: string;
  /** Names the output in commands, groups, pushes and the log. */
  route: number;
  alias_name: string;
  /** 0 key, 1 switch. */
  control_model: number;
  open_pin: number;
  close_pin: number;
  color?: string | null;
  /** A `SWITCH_STATUS_CODE`. */
  open_status?: number | null;
  circle_config?: ControllerPeriodRecord | null;
  /** One or two timers; never beside a period. */
  fixed_time_config?: ControllerTimerRecord[] | null;
}

/** A button as its form sends it: a new one has no `id`, `route` or `open_status`. */
export type ControllerButtonSettings = Omit<ControllerButtonRecord, "id" | "route"> & Partial<ControllerButtonRecord>;

/** A named set of one controller's outputs. */
export interface ControllerGroupRecord {
  id: string;
  name: string;
  route_id_list?: (number | string)[] | null;
}

/** An output was switched. */
export interface ControllerOperationLogRecord {
  id: string;
  route: number | string;
  /** 1 on, anything else off. */
  status: number;
  /** In epoch seconds. */
  collect_time?: number | null;
}

/** Powered nodes that are switched from one page. */
export interface ControlGroupRecord {
  id: string;
  group_name: string;
  device_count?: number | null;
  /** Those who are authorised on it. */
  user_list?: RelatedUserRecord[] | null;
}

/** A member of a control group. */
export interface GroupMemberRecord extends DeviceRecord {
  /** One of `SWITCH_STATUS_CODE`. */
  control_status?: number | null;
}

/** A device as a linkage rule may choose it; a collecting one tells its data types. */
export interface LinkageDeviceRecord extends DeviceRecord {
  collection_data_type_list?: number[] | null;
}

/** Switches devices when the data of others meets its thresholds. It is sent in another form than it is read. */
export interface LinkageRecord {
  id: string;
  name?: string | null;
  /** 1 on, 0 off. */
  status?: number | null;
  /** For how many seconds the devices are switched. */
  last_time?: number | null;
  collection_device_list?:
    | (DeviceRef & { device_name?: string | null; collection_data_type_list?: number[] | null })[]
    | null;
  /** For each device the JSON text of an object with `device_id` and `name`. */
  control_device_list?: string[] | null;
  threshold_list?: ValueThresholdRecord[] | null;
}

/** A linkage rule has fired. */
export interface LinkageLogRecord {
  id?: string;
  name?: string | null;
  content?: string | null;
  /** In epoch seconds. */
  collect_time?: number | null;
}
