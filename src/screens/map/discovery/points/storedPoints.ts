// The form in which the points wait for the next start.
import type { MapCacheTexts } from "@/common";
import { collectionOf } from "@/components/map";
import { addPoints, type Kind, NO_POINTS, type Points, pointsIn } from "./points";

export function textsOf(points: Points): MapCacheTexts {
  const all = [...points.values()];
  const recordsOf = (wanted: Kind) =>
    Object.fromEntries(
      all.filter(({ kind }) => kind === wanted).map(({ feature, record }) => [feature.properties.id, record]),
    );
  return {
    globalFeatureCollection: JSON.stringify(collectionOf(all.map(({ feature }) => feature))),
    allDeivceMap: JSON.stringify(recordsOf("device")),
    allFarmMap: JSON.stringify(recordsOf("farm")),
  };
}

/** The stored points, or else why there are none. Throws on texts that cannot be read. */
export function pointsFrom(texts: MapCacheTexts): { points: Points; complaint?: string } {
  const devices = Object.values(JSON.parse(texts.allDeivceMap || "{}"));
  const farms = Object.values(JSON.parse(texts.allFarmMap || "{}"));
  const { features = [] } = JSON.parse(texts.globalFeatureCollection || "{}");

  const recordCount = devices.length + farms.length;
  if (recordCount !== features.length)
    return { points: NO_POINTS, complaint: `cache incorrect:${recordCount}/${features.length}` };
  // Built anew from the records: a stored feature may name a picture that this version no longer has.
  return { points: addPoints(NO_POINTS, [...pointsIn("device", devices), ...pointsIn("farm", farms)]) };
}
