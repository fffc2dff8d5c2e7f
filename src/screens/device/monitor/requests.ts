import { request } from "@/common";
import type { DeviceCommonStateRecord, DeviceRef } from "@/records";

export type Sharing = Required<Pick<DeviceCommonStateRecord, "open_status" | "open_range">>;

export const fetchBrief = ({ device_id, device_type }: DeviceRef) =>
  request("getDeviceBriefWithoutCollectData", { path: [device_id, device_type] });

/** `owner` is the viewer's right to the device, which decides in which of his lists it is kept. */
export const saveFollowing = ({ device_id, device_type }: DeviceRef, owner: number, on: boolean) =>
  on
    ? request("concernDevice", { path: [device_id, device_type, owner], body: {} })
    : request("delConcernDevice", { path: [device_id] });

export const savePraise = ({ device_id }: DeviceRef, on: boolean) =>
  on ? request("praiseDevice", { path: [device_id] }) : request("cancelPraiseDevice", { path: [device_id] });

export const saveSharing = ({ device_id, device_type }: DeviceRef, sharing: Sharing) =>
  request("deviceSharingConfig", { path: [device_id, device_type, "authority", "set"], query: sharing });
