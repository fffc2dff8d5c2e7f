import { parseJson, rowsOf, Utils } from "@/common";
import { deviceName } from "@/components";
import type { LinkageDeviceRecord, LinkageRecord, ValueThresholdRecord } from "@/records";

export type NamedDevice = Pick<LinkageDeviceRecord, "device_id" | "name">;

/** A linkage rule while it is edited. */
export interface LinkageDraft {
  name: string;
  on: boolean;
  controlDevices: NamedDevice[];
  collectDevices: LinkageDeviceRecord[];
  thresholds: ValueThresholdRecord[];
  /** In seconds; 0 is not set. */
  duration: number;
}

const isDevice = (value: unknown): value is NamedDevice =>
  typeof value === "object" && value !== null && "device_id" in value && Boolean(value.device_id);

/** A stored rule as a draft, or an empty draft. A control device that cannot be read is left out. */
export function draftOf(rule?: LinkageRecord): LinkageDraft {
  return {
    name: rule?.name ?? "",
    on: Boolean(rule?.status),
    controlDevices: rowsOf(rule?.control_device_list).map(parseJson).filter(isDevice),
    collectDevices: rowsOf(rule?.collection_device_list).map((one) => ({ ...one, name: one.device_name })),
    thresholds: rowsOf(rule?.threshold_list),
    duration: Number(rule?.last_time) || 0,
  };
}

/** The draft as the server takes it. */
export const bodyOf = (draft: LinkageDraft) => ({
  collection_device_list: draft.collectDevices.map((device) => ({
    device_id: device.device_id,
    device_type: device.device_type,
    device_name: deviceName(device),
  })),
  control_device_list: draft.controlDevices.map(({ device_id }) => device_id),
  last_time: draft.duration,
  name: draft.name,
  status: Number(draft.on),
  threshold_voList: draft.thresholds,
});

/** What keeps a rule from working, its name aside. */
export function missingPart(draft: LinkageDraft): string | undefined {
  if (draft.controlDevices.length === 0) return "请设置联动设备";
  if (draft.collectDevices.length === 0) return "请设置采集设备";
  if (draft.thresholds.length === 0) return "请设置阈值";
  if (!draft.duration) return "请设联动执行时间";
}

/** Why a draft cannot be saved. */
export const complaintAbout = (draft: LinkageDraft) =>
  missingPart(draft) ?? (draft.name ? undefined : "请设置联动名称");

export function mergeDevicesById<Device extends NamedDevice>(held: Device[], picked: Device[]): Device[] {
  const heldIDs = new Set(held.map(({ device_id }) => device_id));
  return [...held, ...picked.filter(({ device_id }) => !heldIDs.has(device_id))];
}

/** The data types that some device collects and no threshold watches yet. */
export function offeredTypes({ collectDevices, thresholds }: LinkageDraft): number[] {
  const types = new Set(collectDevices.flatMap((device) => device.collection_data_type_list ?? []));
  for (const { type_represent } of thresholds) types.delete(type_represent);
  return [...types];
}

/** Such as "≤10℃或≥30℃时". */
export function thresholdText({ min_value, max_value }: ValueThresholdRecord, unit: string): string {
  const limit = (sign: string, value: unknown) => (Utils.isEmpty(value) ? [] : `${sign}${value}${unit}`);
  return `${[limit("≤", min_value), limit("≥", max_value)].flat().join("或")}时`;
}
