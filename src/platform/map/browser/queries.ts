import type { MapLibreMap, MapMouseEvent, PointLike } from "maplibre-gl";
import { layerIdsOf, onceEach, pressableSources, reachOf } from "../behaviour";
import type { FeatureProperties, MapSurfaceProps } from "../types";

/** What some layers draw in a box, or in the whole view; top-most first. */
export function featuresIn(map: MapLibreMap, layers: string[], box?: [PointLike, PointLike]): FeatureProperties[] {
  return onceEach(map.queryRenderedFeatures(box, { layers })).map(({ properties }) => properties as FeatureProperties);
}

/** Hands a click to the top-most pressable source that it hits, else to the map itself. */
export function press(map: MapLibreMap, { sources, layers, onPress }: MapSurfaceProps, click: MapMouseEvent): void {
  const within = (reach: number): [PointLike, PointLike] => [
    [click.point.x - reach, click.point.y - reach],
    [click.point.x + reach, click.point.y + reach],
  ];
  for (const source of pressableSources(sources, layers)) {
    // What lies right under the finger wins over a neighbour that is merely within reach.
    const [hit] = [0.5, reachOf(source)].flatMap((reach) => featuresIn(map, layerIdsOf(source, layers), within(reach)));
    if (!hit) continue;
    source.onPress?.(hit);
    return;
  }
  onPress?.(click.lngLat.toArray());
}
