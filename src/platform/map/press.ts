import type { LngLat } from "@/records";
import { anchorOf, layerIdsOf, pressableSources, reachOf } from "./behaviour";
import type { MapFeature, MapSource, MapSurfaceProps, ScreenPoint } from "./types";

type Answer<Value> = Value | Promise<Value>;

/** What a press asks of the engine. */
export interface DrawnMap {
  /** What some layers draw in a box of the screen, top-most first. */
  featuresIn(layerIds: string[], box: [topLeft: ScreenPoint, bottomRight: ScreenPoint]): Answer<MapFeature[]>;
  project(position: LngLat): Answer<ScreenPoint>;
}

interface Hit {
  source: MapSource;
  feature: MapFeature;
}

/** A finger can't tell markers apart that stand closer than this. */
const TOGETHER = 8;

/**
 * Hands a press to the feature that it means, else to the map itself. Markers that lie right under the finger go before
 * those within reach, the nearest first, and of markers that stand together the top-most. The land under them comes last.
 */
export async function press(
  { sources, layers, onPress }: Pick<MapSurfaceProps, "sources" | "layers" | "onPress">,
  [x, y]: ScreenPoint,
  position: LngLat,
  map: DrawnMap,
): Promise<void> {
  async function hitsOf(among: MapSource[], reachIn: (source: MapSource) => number): Promise<Hit[]> {
    const found = among.map(async (source) => {
      const reach = reachIn(source);
      const features = await map.featuresIn(layerIdsOf(source, layers), [
        [x - reach, y - reach],
        [x + reach, y + reach],
      ]);
      return features.map((feature) => ({ source, feature }));
    });
    return (await Promise.all(found)).flat();
  }

  async function nearestOf(hits: Hit[]): Promise<Hit | undefined> {
    const places = await Promise.all(hits.map(({ feature }) => map.project(anchorOf(feature.geometry))));
    const distances = places.map(([left, top]) => Math.hypot(left - x, top - y));
    const least = Math.min(...distances);
    return hits.find((_, index) => (distances[index] ?? 0) <= least + TOGETHER);
  }

  const isLand = ({ id }: MapSource) => layers.some(({ source, type }) => source === id && type === "fill");
  const pressable = pressableSources(sources, layers);
  const [lands, markers] = [pressable.filter(isLand), pressable.filter((source) => !isLand(source))];
  const rightUnder = () => 0.5;
  const hit =
    (await nearestOf(await hitsOf(markers, rightUnder))) ??
    (await nearestOf(await hitsOf(markers, reachOf))) ??
    (await hitsOf(lands, rightUnder))[0] ??
    (await hitsOf(lands, reachOf))[0];

  if (hit) hit.source.onPress?.(hit.feature.properties);
  else onPress?.(position);
}
