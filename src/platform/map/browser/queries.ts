import type { MapLibreMap } from "maplibre-gl";
import { onceEach } from "../behaviour";
import type { MapFeature, ScreenPoint } from "../types";

/** What some layers draw in a box, or in the whole view; top-most first. */
export function featuresIn(map: MapLibreMap, layers: string[], box?: [ScreenPoint, ScreenPoint]): MapFeature[] {
  return onceEach(map.queryRenderedFeatures(box, { layers })) as unknown as MapFeature[];
}
