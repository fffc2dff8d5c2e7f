import type { DeviceRef } from "@/records";
import { address, request } from "../request";

/** Makes the id under which a panorama is shared: the one collected at that time, or else the latest. */
export const createPanoramaShare = ({ device_id, device_type }: DeviceRef, collect_time?: string | number | null) =>
  request("getDeviceShareID", { path: [device_id, device_type], query: { collect_time }, body: {} });

/** The web page of a shared panorama, and what its card says of it. */
export const panoramaSharePage = (id: string) => ({
  description: "720度农场实景互动，亲身感受生长的每一个细节",
  webpageUrl: address("share720URL", [], { id }),
});
