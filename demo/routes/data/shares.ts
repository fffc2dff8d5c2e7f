import { numberIn } from "../../input";
import { route } from "../../route";
import { readableDevice } from "../device/readable";

export const dataShareRoutes = [
  route("POST /data/share/:device_id/:device_type", (call) => {
    const { device_id } = readableDevice(call, call.params.device_id);
    return `${device_id}-share-${numberIn(call.query, "collect_time")}`;
  }),
];
