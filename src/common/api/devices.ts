import type { DeviceRef, DeviceTypeGroupRecord } from "@/records";
import { request } from "../request";

/** An empty or missing id means all. */
type Place = { farm_id?: string; land_id?: string };

/** The user's devices counted by type, everywhere or on one farm or land. */
export const fetchDeviceGroups = (place?: Place) => request("getDeviceTypeList", { query: place });

/** One page of the devices of such a group; `name` searches among them. */
export const fetchDevicesOfType = (
  { device_type, id_list }: Pick<DeviceTypeGroupRecord, "device_type" | "id_list">,
  query: { page_no: number; page_size: number; name: string } & Place,
) => request("getDeviceListViaType", { path: [device_type, "list"], query, body: id_list ?? [] });

/** The full description of one device. */
export const fetchDeviceProperty = ({ device_id, device_type }: DeviceRef) =>
  request("getDeviceBaseProperty", { path: [device_id, device_type] });

/** The viewer's rights to a device, and who follows and likes it. */
export const fetchDeviceRelation = ({ device_id, device_type }: DeviceRef) =>
  request("getCommonStateOfDevice", { path: [device_id, device_type] });

/** Gives a device another name. */
export const renameDevice = ({ device_id, device_type }: DeviceRef, name: string) =>
  request("renameDevice", { path: [device_id, device_type], query: { name } });

/** Takes a device from the user, and a node from its gateway. */
export const unbindDevice = ({ device_id, device_type }: DeviceRef) =>
  request("unBindDeviceFromUser", { path: [device_id, device_type] });

/** The users who stand in one relation to a device: 2 are authorised on it, 3 get its warnings. */
export const fetchRelatedUsers = (device_id: string, auth_type: 2 | 3) =>
  request("getUsersRealteToDevice", { path: [device_id], query: { auth_type } });

/** Orders a node to open or close its output. It is opening or closing until `sensor_control_status_change` comes. */
export const switchNodeOutput = ({ device_id, device_type }: DeviceRef, on: boolean) =>
  request("batchSettingSwitch", { path: [device_type, Number(on)], body: [device_id] });
