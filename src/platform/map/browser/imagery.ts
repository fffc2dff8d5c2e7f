import type { MapLibreMap } from "maplibre-gl";
import { loadBaseStyle } from "../baseStyle";

type Style = ReturnType<MapLibreMap["getStyle"]>;

/** Slides the provider's imagery in below what the map draws. */
function addImagery(map: MapLibreMap, imagery: Style): void {
  map.setStyle(imagery, {
    transformStyle: (own, next) => {
      const [ground, ...ownLayers] = (own as Style).layers;
      return {
        ...next,
        sources: { ...next.sources, ...own?.sources },
        layers: [ground, ...next.layers, ...ownLayers] as Style["layers"],
      };
    },
  });
}

/** The engine never asks twice for a tile that failed, so its source is taken out and put back. */
function renewSource(map: MapLibreMap, id: string): void {
  const { sources, layers } = map.getStyle();
  const source = sources[id];
  if (!source || source.type === "geojson") return;
  const itsLayers = layers.filter((layer) => "source" in layer && layer.source === id);
  for (const layer of itsLayers) map.removeLayer(layer.id);
  map.removeSource(id).addSource(id, source);
  for (const layer of itsLayers.reverse()) map.addLayer(layer, layers[layers.indexOf(layer) + 1]?.id);
}

/** Gives a map its imagery, unless it is closed by then. What it returns asks again for whatever did not come. */
export function followImagery(map: MapLibreMap, closed: AbortSignal): () => Promise<void> {
  let hasImagery = false;
  const failedSources = new Set<string>();
  map.on("error", (failure) => {
    const { status = 0 } = failure.error as { status?: number };
    // What the provider refuses, it would refuse again, and each time all other tiles would vanish for a moment.
    const isRefused = status >= 400 && status < 500;
    if ("sourceId" in failure && !isRefused) failedSources.add(String(failure.sourceId));
  });

  async function complete() {
    if (hasImagery) {
      for (const id of failedSources) renewSource(map, id);
      return failedSources.clear();
    }
    const imagery = await loadBaseStyle();
    if (!imagery || hasImagery || closed.aborted) return;
    hasImagery = true;
    addImagery(map, imagery as Style);
  }

  map.once("style.load", complete);
  return complete;
}
