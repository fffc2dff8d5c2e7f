import type { CollectDataRecord, DeviceRef } from "./device";

/** What one sensor of a node, a Z1 unit or a weather station collected last. */
export interface SensorLatestRecord {
  sensor_id: string;
  sensor_name: string;
  collect_data?: CollectDataRecord | null;
}

/** A node under a gateway, with what its sensors collected last. */
export interface GatewayNodeLatestRecord extends DeviceRef {
  name?: string | null;
  data?: SensorLatestRecord[] | null;
}

/** One day or month of one data type; `start` is in epoch seconds. */
export type DailyStatRecord = [
  start: number,
  min: number,
  _: unknown,
  max: number,
  _: unknown,
  sum: number,
  average: number,
];

/** The rows of each data type. */
export type StatisticsRecord = Record<string, DailyStatRecord[] | null>;
