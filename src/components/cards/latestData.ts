import { collectedAt, collectedPhoto, collectedValues } from "@/common/collected/collectedData";
import { BATTERY_NODE, CONTROLLER, GATEWAY, POWERED_NODE, VESK, Z1 } from "@/common/constants/devices";
import { formatDate } from "@/common/utils/dates";
import { rowsOf } from "@/common/utils/values";
import type { CollectDataRecord, DeviceRecord } from "@/records";

export interface LatestData {
  /** With its unit. */
  value?: string;
  time?: string;
  photo?: string;
}

const DECIMALS = 2;
const WITH_SENSORS = [BATTERY_NODE, POWERED_NODE, Z1, VESK];

const fieldOf = (holder: unknown, name: string | number) => (holder as Record<string, unknown> | null)?.[name];

function summaryOf(record: unknown): LatestData {
  const collected = record as CollectDataRecord;
  const time = collectedAt(collected);
  return {
    value: collectedValues(collected, DECIMALS)[0]?.textWithUnit,
    time: time && formatDate(time, "-").fullDateWithoutSecond,
  };
}

const firstWithValue = (sensors: unknown[]): LatestData =>
  sensors.map((sensor) => summaryOf(fieldOf(sensor, "collect_data"))).find(({ value }) => value) ?? {};

/** The one value that stands for a device in a list: the first that it, or one of its sensors, last reported. */
export function latestDataOf({ device_type, latest_collection_data: data }: DeviceRecord): LatestData {
  if (device_type === CONTROLLER) return {};
  if (WITH_SENSORS.includes(device_type)) return firstWithValue(rowsOf(data));
  if (device_type === GATEWAY) {
    const nodes = [BATTERY_NODE, POWERED_NODE].flatMap((type) => rowsOf(fieldOf(data, type)));
    return firstWithValue(nodes.flatMap((node) => rowsOf(fieldOf(node, "data"))));
  }
  if (typeof data !== "object" || Array.isArray(data)) return {};
  return { ...summaryOf(data), photo: collectedPhoto(data as CollectDataRecord) };
}
