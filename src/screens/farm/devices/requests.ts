import { request } from "@/common";
import type { DeviceRecord } from "@/records";

/** The values of `show_farm_condition` and `show_land_condition`. */
export const BOUND = 1;
export const UNBOUND = 2;
const LEFT_OUT = 2;

export const keyOfDevice = ({ device_id }: DeviceRecord) => device_id;

export const fetchDeviceStat = (farmID: string) => request("getDeviceStatOfFarm", { path: [farmID] });

/** A page of the devices that meet the conditions, without their data. */
export const fetchDevices = (page_no: number, conditions: Record<string, string | number>) =>
  request("getDevicesWithCondition", {
    query: { page_no, page_size: 20, ...conditions, include_latest_data: LEFT_OUT, include_device_data_type: LEFT_OUT },
  });

const bindItems = (devices: DeviceRecord[]) =>
  devices.map(({ device_id, device_type, name }) => ({ device_id, device_type, device_name: name }));

export const bindToFarm = (farmID: string, devices: DeviceRecord[]) =>
  request("bindDeviceToFarm", { path: [farmID], body: bindItems(devices) });

export const unbindFromFarm = (farmID: string, devices: DeviceRecord[]) =>
  request("unBindDeviceFromFarm", { path: [farmID], body: bindItems(devices) });

export const bindToLand = (land_parcel_id: string, devices: DeviceRecord[]) =>
  request("bindDeviceToLand", { body: { device_list: bindItems(devices), land_parcel_id } });

export const unbindFromLand = (land_parcel_id: string, device_id: string) =>
  request("unbindDeviceFromLand", { query: { land_parcel_id, device_id } });
