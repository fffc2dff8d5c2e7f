import { Collected, daySpan, request, wholeDays } from "@/common";
import type { CollectTarget, DeviceRef } from "@/records";
import { inTimeOrder } from "./samples";

/** Everything that was collected on one day, oldest first: the page has room for a row a second. */
export async function fetchDay(target: CollectTarget, day: Date) {
  const answer = await Collected.history(target, wholeDays(day), { page_no: 0, page_size: 86_400 });
  return { ...answer, data: inTimeOrder(answer.data?.data_list) };
}

/** A device's power on whole days: the page has room for a row a minute. */
export function fetchBatteryLog({ device_id, device_type }: DeviceRef, first: Date, last: Date) {
  const end = new Date(last).setHours(23, 59, 59, 0);
  const page_size = Math.ceil((end - new Date(first).setHours(0, 0, 0, 0)) / 60_000);
  return request("getDeviceBatterySignal", {
    path: [device_id, device_type],
    query: { ...wholeDays(first, last, "-"), page_no: 0, page_size },
  });
}

/** The accumulated temperature from one day to another, both written as "2024-03-07". */
export const fetchAccumulatedTemperature = ({ device_id, device_type }: DeviceRef, first: string, last: string) =>
  request("getACTV2", { query: { device_id, device_type, ...daySpan(first, last) } });
