import { request, useLoad } from "@/common";
import type { DeviceBriefRecord, DeviceRef } from "@/records";

/** Name, status, address and latest photo of a device, asked anew for each `turn`. A failure is not announced. */
export function useDeviceBrief(device: DeviceRef | undefined, turn?: number) {
  const path = [device?.device_id, device?.device_type, "latest", "image", "location"];
  return useLoad(() => request<DeviceBriefRecord>("GET", "getDeviceBrief", { path }), {
    query: [path, turn],
    enabled: device !== undefined,
    onError: () => undefined,
  });
}
