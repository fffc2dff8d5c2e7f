import { Collected, silently, useLoad } from "@/common";
import type { DeviceRef } from "@/records";

/** Name, status, address and latest photo of a device, asked anew for each `turn`. A failure is not announced. */
export function useDeviceBrief(device: DeviceRef | undefined, turn?: number) {
  return useLoad(() => Collected.brief(device as DeviceRef), {
    query: [device?.device_id, turn],
    enabled: device !== undefined,
    onError: silently,
  });
}
