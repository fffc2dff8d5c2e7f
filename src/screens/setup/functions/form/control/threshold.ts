// The limit at which an output switches. The node watches a position in a sensor's protocol, while the user reads the
// name of a data type: everything here keeps those two the same value.
import { Constants, numberOf, Validations } from "@/common";
import type { SensorConfigRecord, SensorThresholdRecord } from "@/records";

/** By `control`. */
export const COMPARISONS = ["大于", "小于"];

export interface Threshold {
  /** `choice` counts how often the user has chosen one; a stored sensor has none. */
  sensor: { name: string; version?: number; choice?: number };
  dataType?: number;
  /** Of the data type among those of this very sensor; missing while that is not known. */
  position?: number;
  control?: number;
  value: string;
}

export const collectionsAmong = (functions: SensorConfigRecord[]) =>
  functions.filter(({ sensor_type }) => sensor_type === Constants.COLLECTION_SENSOR);

/** The functions that could be the sensor, by their version code. */
export const functionsBehind = ({ version }: Pick<Threshold["sensor"], "version">, functions: SensorConfigRecord[]) =>
  functions.filter(({ sensor_version }) => String(sensor_version) === String(version));

/** A stored threshold is whole from the start, without waiting for the catalogue. */
export function thresholdOf(
  stored: SensorThresholdRecord | null | undefined,
  functions: SensorConfigRecord[],
): Threshold | undefined {
  if (!stored?.sensor_version) return undefined;
  const { sensor_version: version, sensor_name, control } = stored;
  const names = functionsBehind({ version }, functions).map(({ config_name }) => config_name);
  const position = numberOf(stored.protocol_location) ?? -1;
  return {
    sensor: { name: names.find((name) => name === sensor_name) ?? names[0] ?? sensor_name ?? "", version },
    dataType: numberOf(stored.represent_key) ?? undefined,
    position: position < 0 ? undefined : position,
    control,
    value: String(stored.threshold_value ?? ""),
  };
}

/** The data type stays, but its position in the old sensor means nothing to the new one. */
export const withSensor = (old: Threshold | undefined, chosen: SensorConfigRecord): Threshold => ({
  value: "",
  ...old,
  sensor: { name: chosen.config_name, version: chosen.sensor_version, choice: (old?.sensor.choice ?? 0) + 1 },
  position: undefined,
});

/** What the catalogue has said of the sensor; neither field is set when its look-up gave nothing. */
export interface Lookup {
  dataTypes?: number[];
  loading?: boolean;
}

/** Finds the data type among those of the sensor, and drops one that is not there or cannot be found. */
export function located(threshold: Threshold, { dataTypes, loading }: Lookup): Threshold {
  const { dataType, position } = threshold;
  const cleared = { ...threshold, dataType: undefined, position: undefined };
  if (dataType === undefined) return cleared;
  if (!dataTypes) return loading || position !== undefined ? threshold : cleared;
  // A sensor may deliver one type twice, as at two depths.
  if (position !== undefined && dataTypes[position] === dataType) return threshold;
  return dataTypes.includes(dataType) ? { ...threshold, position: dataTypes.indexOf(dataType) } : cleared;
}

export function complaintAboutThreshold({ dataType, position, control, value }: Threshold): string | undefined {
  if (dataType === undefined || position === undefined) return "请选择数据类型";
  if (control !== 0 && control !== 1) return "请选择比较关系";
  if (value === "") return "请设置阈值大小";
  if (!Validations.floatNumber(value)) return "请设置正确的阈值数值";
}

export const thresholdRecord = ({ sensor, dataType, position, control, value }: Threshold): SensorThresholdRecord => ({
  control,
  protocol_location: position,
  represent_key: dataType,
  sensor_name: sensor.name,
  sensor_version: sensor.version,
  threshold_value: Number(value),
});
