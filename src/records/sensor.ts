import type { FormFieldRecord } from "./form";

/** An entry of the server's catalogue of functions, for nodes or for Z1 units. */
export interface SensorCatalogRecord {
  id: string;
  sensor_name: string;
  /** 7 collection, 8 control. */
  sensor_type: number;
  /** 1 or 2: which slot of a node a collection function takes. */
  sensor_hardware_version?: number;
  /** The version code, which a function keeps as its `sensor_version`. */
  function_type?: number;
  /** The data types that it delivers, in the order of its protocol. */
  collection_file_type?: number[] | null;
  form_design_list?: FormFieldRecord[] | null;
  /** The minutes between the collections of a Z1 unit. */
  fix_config_time?: number | null;
}

/** One function of a node or a Z1 unit. */
export interface SensorConfigRecord {
  /** Missing until it is saved. */
  id?: string;
  config_name: string;
  sensor_id: string;
  sensor_name: string;
  sensor_type: number;
  sensor_hardware_version?: number;
  sensor_version?: number;
  /** 1 by an interval, 2 by timers or by hand. */
  type?: number;
  /** 0 the node sleeps between its turns and takes no orders, 1 it is always awake. */
  on_time_control?: number | null;
  /** 0 closed, 1 open, 2 opening, 3 closing. */
  control_status?: number | null;
  time_config?: SensorTimeRecord[] | null;
  threshold_config?: SensorThresholdRecord | null;
  form_design_list?: FormFieldRecord[] | null;
}

/** When a function runs; `interval_time` and `last_time` are minutes. */
export interface SensorTimeRecord {
  start_hour?: number | null;
  start_minute?: number | null;
  end_hour?: number | null;
  end_minute?: number | null;
  interval_time?: number | null;
  last_time?: number | null;
}

/** The limit at which an output switches. */
export interface SensorThresholdRecord {
  /** The data type that is compared. */
  represent_key?: number | string;
  /** 0 for "greater than", else "less than". */
  control?: number;
  threshold_value?: number | string | null;
  /** Where the data type stands in the sensor's `collection_file_type`. */
  protocol_location?: number | null;
  /** The name and the version code of the collection function that delivers the value. */
  sensor_name?: string;
  sensor_version?: number;
}
