// The server keeps collected data behind three families of endpoints. The device type alone says which one is asked.
import type { CollectTarget, DeviceRef, SensorLatestRecord } from "@/records";
import { BATTERY_NODE, GATEWAY, POWERED_NODE, VESK, Z1 } from "../constants/devices";

type CollectKind = "history" | "daily" | "monthly";
type FamilyName = "V2" | "OfNodeOrZ" | "OfVesk";
type AddressKey = "device_id" | "gate_id" | "node_id";

interface Family {
  history: `getHistoryData${FamilyName}`;
  daily: `getStatisticsDailyData${FamilyName}`;
  monthly: `getStatisticsMonthData${FamilyName}`;
  /** The query keys that carry the device's id. */
  idKeys: readonly AddressKey[];
}

const PLAIN: Family = {
  idKeys: ["device_id"],
  history: "getHistoryDataV2",
  daily: "getStatisticsDailyDataV2",
  monthly: "getStatisticsMonthDataV2",
};

const NODE: Family = {
  idKeys: ["node_id"],
  history: "getHistoryDataOfNodeOrZ",
  daily: "getStatisticsDailyDataOfNodeOrZ",
  monthly: "getStatisticsMonthDataOfNodeOrZ",
};

const FAMILIES_WITH_SENSORS: Record<number, Family> = {
  [BATTERY_NODE]: NODE,
  [POWERED_NODE]: NODE,
  // A Z1 unit is its own gateway.
  [Z1]: { ...NODE, idKeys: ["gate_id", "node_id"] },
  [VESK]: {
    idKeys: ["device_id"],
    history: "getHistoryDataOfVesk",
    daily: "getStatisticsDailyDataOfVesk",
    monthly: "getStatisticsMonthDataOfVesk",
  },
};

const familyOf = (deviceType: number) => FAMILIES_WITH_SENSORS[deviceType] ?? PLAIN;

/** Whether a device of this type collects through sensors, each with data of its own. */
export const hasSensors = (deviceType: number) => familyOf(deviceType) !== PLAIN;

const idsOf = ({ device_id, device_type }: DeviceRef) =>
  Object.fromEntries(familyOf(device_type).idKeys.map((key) => [key, device_id]));

/** The target that means one sensor of a node, a Z1 unit or a weather station. */
export function sensorTarget(device: DeviceRef, { sensor_id, sensor_name }: SensorLatestRecord): CollectTarget {
  return {
    device_type: device.device_type,
    node_id: device.device_id,
    ...idsOf(device),
    sensor_version: sensor_id,
    device_name: sensor_name,
  };
}

/** The endpoint that keeps this kind of data for a target, and the query keys that address the target there. */
export function selectCollectEndpoint<Kind extends CollectKind>(target: CollectTarget, kind: Kind) {
  const family = familyOf(target.device_type);
  const keys = family === PLAIN ? family.idKeys : [...family.idKeys, "sensor_version" as const];
  return { endpoint: family[kind], keys: Object.fromEntries(keys.map((key) => [key, target[key] ?? ""])) };
}

/** The query for a device's latest values. Only here is a gateway addressed as one. */
export function latestQuery(device: DeviceRef) {
  const { device_id, device_type } = device;
  if (device_type === GATEWAY) return { device_type, gate_id: device_id };
  return hasSensors(device_type) ? { device_type, ...idsOf(device) } : { device_id, device_type };
}
