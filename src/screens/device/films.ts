// The time-lapse film of one day, as the device's page and its history show it.
import { Constants, collectedPhoto, navigate, Utils } from "@/common";
import type { CollectDataRecord } from "@/records";

export const videoOf = (film: CollectDataRecord) => String(film[Constants.VIDEO] || "");

/** The film's own poster in so many pixels of width, or else the storage's frame from its first second. */
export function posterOf(film: CollectDataRecord, width: number) {
  const video = videoOf(film);
  const frame = video && `${video}?x-oss-process=video/snapshot,t_1000,m_fast`;
  return Utils.resizeAliyunPicture(collectedPhoto(film), false, width) ?? frame;
}

export function playFilm(film: CollectDataRecord, device_type: number): void {
  navigate("VideoPage", { data: { poster: collectedPhoto(film) ?? "", videoPath: videoOf(film), device_type } });
}
