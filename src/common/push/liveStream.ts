import type { LiveStartRecord, PushPayloadRecord } from "@/records";
import { isPlainId } from "../utils/addresses";

/** Folder, device id, the rest of the last segment, query: "rtmp://host/live/" "D123" "_one" "?key=value". */
const PULL_ADDRESS = /^([^?]*\/)?([^/?_]*)[^/?]*(\?.*)?$/;

/** The stream that a live-ready push announces, with the addresses of both its cameras; null when it names none. */
export function liveStreamOf(
  payload: PushPayloadRecord,
): { start: LiveStartRecord; camera1: string; camera2: string } | null {
  if (typeof payload.rtmp_pull_url !== "string") return null;
  const [, folder = "", device_id, query = ""] = PULL_ADDRESS.exec(payload.rtmp_pull_url) ?? [];
  if (!isPlainId(device_id)) return null;
  return {
    start: {
      device_id,
      live_time_duration: Number(payload.live_time_duration),
      start_time: Number(payload.start_time) * 1000,
    },
    camera1: `${folder}${device_id}_one${query}`,
    camera2: `${folder}${device_id}_two${query}`,
  };
}
