import { route } from "../../route";
import { readableDevice, readablePeriod } from "../device/readable";

export const dataShareRoutes = [
  // A panorama: the one collected at `collect_time`, or else the latest.
  route("POST /data/share/:device_id/:device_type", (call) => {
    const { device_id } = readableDevice(call, call.params.device_id);
    return `${device_id}-share-${call.query.get("collect_time") ?? "latest"}`;
  }),

  route("POST /data/share/v2/:device_id/:device_type", (call) => {
    const device = readableDevice(call, call.params.device_id);
    return `${device.device_id}-share-${readablePeriod(call, device).join("-")}`;
  }),
];
