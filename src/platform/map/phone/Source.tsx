import { GeoJSONSource, Layer } from "@maplibre/maplibre-react-native";
import { useEffect, useMemo, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { pulse } from "../behaviour";
import type { MapLayer, MapSource } from "../types";

interface SourceProps {
  source: MapSource;
  /** All layers of the map, bottom to top. */
  layers: MapLayer[];
  pulseLayer?: string;
}

/** A source with its layers. */
export function Source({ source, layers, pulseLayer }: SourceProps) {
  const { id, data } = source;
  // Given a collection, the library would turn it into text at every render.
  const text = useMemo(() => JSON.stringify(data), [data]);
  return (
    <GeoJSONSource id={id} data={text}>
      {layers.map(
        (layer, index) =>
          layer.source === id && (
            // After a change of style Android adds sources in any order, so each layer names the one above it.
            <OwnLayer key={layer.id} layer={layer} below={layers[index + 1]?.id} pulsing={layer.id === pulseLayer} />
          ),
      )}
    </GeoJSONSource>
  );
}

/** A component of its own, so that nothing else is rendered again while a line pulses. */
function OwnLayer({ layer, below, pulsing }: { layer: MapLayer; below?: string; pulsing: boolean }) {
  const [width, setWidth] = useState<number>();

  useEffect(() => {
    if (!pulsing) return;
    const stopping = AccessibilityInfo.isReduceMotionEnabled().then((calm) => (calm ? undefined : pulse(setWidth)));
    return () => void stopping.then((stop) => stop?.());
  }, [pulsing]);

  if (layer.type !== "line" || width === undefined) return <Layer {...layer} beforeId={below} />;
  return <Layer {...layer} beforeId={below} paint={{ ...layer.paint, "line-width": width }} />;
}
