import { request, Utils } from "@/common";
import type { DeviceRef, ReferenceDeviceRecord } from "@/records";

/** One data type of one device. */
type Target = DeviceRef & { type_represent: number };

const pathOf = ({ device_id, device_type, type_represent }: Target) => [device_id, device_type, type_represent];
const timeText = (seconds: number) => Utils.formatDate(new Date(seconds * 1000)).completeDateStr;

export const fetchLatestValue = (target: Target) => request("getLatestDataOfDeviceByType", { path: pathOf(target) });

/** What the reference devices read together. */
export const fetchAroundValue = (dataType: number, devices: ReferenceDeviceRecord[]) =>
  request("getLatestAroundDataByType", { path: [dataType], body: devices });

/** The average between two moments in epoch seconds. */
export const fetchAverageValue = (target: Target, start = 0, end = 0) =>
  request("getLatestTrendDataByType", {
    path: pathOf(target),
    query: { start_time: timeText(start), end_time: timeText(end) },
  });

/** The devices nearby that collect the same data type. */
export const fetchReferenceDevices = (target: Target) => request("getReferenceDevice", { path: pathOf(target) });
