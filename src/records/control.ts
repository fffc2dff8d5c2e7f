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
}

/** Switches devices when the data of others meets its thresholds. */
export interface LinkageRecord {
  id: string;
}
