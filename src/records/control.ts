/** One output of a controller. */
export interface ControllerButtonRecord {
  id: string;
  route: number;
  alias_name: string;
  /** 0 key, 1 switch. */
  control_model: number;
  open_pin: number;
  close_pin: number;
  color?: string;
}

/** A named set of one controller's outputs. */
export interface ControllerGroupRecord {
  id: string;
  name: string;
  route_id_list: (number | string)[];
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
