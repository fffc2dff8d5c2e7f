import type { MapRef } from "@maplibre/maplibre-react-native";
import { AccessibilityInfo, StyleSheet, View } from "react-native";
import { anchorOf, BUTTON_SIZE, layerIdsOf, MOST_BUTTONS, pressableSources } from "../behaviour";
import type { FeatureProperties, MapSource, MapSurfaceProps, ScreenPoint } from "../types";
import { featuresIn } from "./connect";

export interface Spot {
  sourceId: string;
  feature: FeatureProperties;
  at: ScreenPoint;
}

/** Where the pressable features in view stand; none unless a screen reader runs. */
export async function findSpots(map: MapRef, { sources, layers }: MapSurfaceProps): Promise<Spot[]> {
  if (!(await AccessibilityInfo.isScreenReaderEnabled())) return [];
  const spots: Spot[] = [];
  for (const source of pressableSources(sources, layers).filter(({ label }) => label)) {
    const features = await featuresIn(map, layerIdsOf(source, layers));
    for (const { properties, geometry } of features.slice(0, MOST_BUTTONS)) {
      spots.push({ sourceId: source.id, feature: properties, at: await map.project(anchorOf(geometry)) });
    }
  }
  return spots;
}

/** Elements that only a screen reader finds; fingers go through to the map. */
export function FeatureButtons({ spots, sources }: { spots: Spot[]; sources: MapSource[] }) {
  return spots.map(({ sourceId, feature, at: [left, top] }) => {
    const source = sources.find(({ id }) => id === sourceId);
    return (
      <View
        key={`${sourceId} ${feature.key}`}
        accessible
        role="button"
        aria-label={source?.label?.(feature)}
        accessibilityActions={[{ name: "activate" }]}
        onAccessibilityAction={() => source?.onPress?.(feature)}
        style={[styles.button, { left, top }]}
      />
    );
  });
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    margin: -BUTTON_SIZE / 2,
    pointerEvents: "none",
  },
});
