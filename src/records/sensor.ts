/** An entry of the server's catalogue of node functions. */
export interface SensorCatalogRecord {
  id: string;
  sensor_name: string;
  /** 7 collection, 8 control. */
  sensor_type: number;
}

/** One function of a node or a Z1 unit. */
export interface SensorConfigRecord {
  /** Missing until it is saved. */
  id?: string;
  config_name: string;
  sensor_id: string;
  sensor_name: string;
  sensor_type: number;
  sensor_version?: number;
  /** 0 closed, 1 open, 2 opening, 3 closing. */
  control_status?: number | null;
  time_config?: SensorTimeRecord[] | null;
  threshold_config?: SensorThresholdRecord | null;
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
}
