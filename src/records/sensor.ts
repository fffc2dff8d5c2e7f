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
}
