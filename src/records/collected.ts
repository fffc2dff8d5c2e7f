import type { CollectDataRecord, CollectTarget, DeviceRef } from "./device";

/** What one sensor of a node, a Z1 unit or a weather station collected last. */
export interface SensorLatestRecord {
  sensor_id: string;
  sensor_name: string;
  /** What the user has called it. */
  config_name?: string | null;
  collect_data?: CollectDataRecord | null;
}

/** One sensor whose data can be asked for, with both its names. */
export type SensorTarget = CollectTarget & Pick<SensorLatestRecord, "sensor_name" | "config_name">;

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

/** A device's power at one moment, given in epoch seconds. */
export interface BatteryLogRecord {
  collect_time: number;
  battery_level?: number | null;
  photovoltaic_voltage?: number | null;
}
