import { Collected, request } from "@/common";
import type { CollectDataRecord, DeviceCommonStateRecord, DeviceRef, ResultRecord } from "@/records";

export type Sharing = Required<Pick<DeviceCommonStateRecord, "open_status" | "open_range">>;

export const fetchBrief = ({ device_id, device_type }: DeviceRef) =>
  request("getDeviceBriefWithoutCollectData", { path: [device_id, device_type] });

const justAsked = new Map<string, Promise<ResultRecord<CollectDataRecord>>>();

/** The latest values and the camera's newest picture. Both are in one answer, which those who ask together share. */
export function fetchLatest(device: DeviceRef) {
  const { device_id } = device;
  const answer = justAsked.get(device_id) ?? Collected.latest(device);
  justAsked.set(device_id, answer);
  // Whoever asks later, such as a page that is opened again on a bad line, gets a request of their own.
  queueMicrotask(() => justAsked.delete(device_id));
  return answer;
}

/** `owner` is the viewer's right to the device, which decides in which of their lists it is kept. */
export const saveFollowing = ({ device_id, device_type }: DeviceRef, owner: number, on: boolean) =>
  on
    ? request("concernDevice", { path: [device_id, device_type, owner], body: {} })
    : request("delConcernDevice", { path: [device_id] });

export const savePraise = ({ device_id }: DeviceRef, on: boolean) =>
  on ? request("praiseDevice", { path: [device_id] }) : request("cancelPraiseDevice", { path: [device_id] });

export const saveSharing = ({ device_id, device_type }: DeviceRef, sharing: Sharing) =>
  request("deviceSharingConfig", { path: [device_id, device_type, "authority", "set"], query: sharing });
