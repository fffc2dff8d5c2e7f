import type { DeviceRef } from "@/records";
import { request } from "../request/request";

/** A page of the templates from which a rule for one of a farm's lands can start. */
export const fetchFarmWarnTemplates = (farmID: string, page_no = 0) =>
  request("getWarnTemplate", { path: [farmID, "list"], query: { page_no, page_size: 50, system_type: 3 } });

/** A page of the warnings that a device has raised, newest first; all of them unless filtered. */
export const fetchDeviceWarnings = ({ device_id, device_type }: DeviceRef, page_no: number, filter?: object) =>
  request("getDeviceForewarningLog", { path: [device_id, device_type], query: { page_no, page_size: 30, ...filter } });
