import type { DeviceRecord, DeviceTypeGroupRecord, PagedListRecord } from "@/records";
import { request } from "../request";

/** An empty or missing id means all. */
type Place = { farm_id?: string; land_id?: string };

/** The user's devices counted by type, everywhere or on one farm or land. */
export const fetchDeviceGroups = (place?: Place) =>
  request<DeviceTypeGroupRecord[]>("GET", "getDeviceTypeList", { query: place });

/** One page of the devices of such a group; `name` searches among them. */
export const fetchDevicesOfType = (
  { device_type, id_list }: Pick<DeviceTypeGroupRecord, "device_type" | "id_list">,
  query: { page_no: number; page_size: number; name: string } & Place,
) =>
  request<PagedListRecord<DeviceRecord>>("POST", "getDeviceListViaType", {
    path: [device_type, "list"],
    query,
    body: id_list ?? [],
  });
