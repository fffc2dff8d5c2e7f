import type { MapLibreMap, MapOptions } from "maplibre-gl";
import workerAddress from "maplibre-gl/dist/maplibre-gl-csp-worker.js?url";
import { offlineStyle } from "../baseStyle";
import type { MapLayer, MapSurfaceProps } from "../types";

type Style = ReturnType<MapLibreMap["getStyle"]>;
type Engine = typeof import("maplibre-gl");

/** Puts the worker into the browser's cache: a map that cannot start it draws nothing, and tells nobody. */
async function fetchWorker(): Promise<void> {
  const answer = await fetch(workerAddress);
  if (!answer.ok) throw new Error(`The map's worker could not be loaded: ${answer.status}`);
  await answer.arrayBuffer();
}

const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 60_000;

/** The engine is a script of its own, fetched when the first map opens. */
async function fetchEngine(): Promise<Engine> {
  // This build takes its worker from an address, which a strict content security policy allows.
  const [{ default: engine }] = await Promise.all([import("maplibre-gl/dist/maplibre-gl-csp.js"), fetchWorker()]);
  engine.setWorkerUrl(workerAddress);
  return engine;
}

/**
 * Brings the engine, or goes on trying until the map is closed: of all scripts it is the largest, which a weak line
 * loses first. `onLost` hears of each failure.
 */
export async function loadEngine(onLost: () => void, closed: AbortSignal): Promise<Engine> {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    const engine = await fetchEngine().catch(() => undefined);
    closed.throwIfAborted();
    if (engine) return engine;
    onLost();
    await new Promise((resolve) => setTimeout(resolve, pause));
    closed.throwIfAborted();
  }
}

const options = {
  attributionControl: false,
  dragRotate: false,
  pitchWithRotate: false,
  touchPitch: false,
  // Two quick taps are two corners of an outline, not a zoom.
  doubleClickZoom: false,
  renderWorldCopies: false,
  // Queries miss symbols that are still fading in.
  fadeDuration: 0,
  locale: { "Map.Title": "地图" },
} satisfies Partial<MapOptions>;

/**
 * An empty source. Its tiles repeat what lies within `buffer` pixels around them, so that shapes meet without a seam.
 * A symbol is drawn by its own tile alone: there the usual margin would only double the work.
 */
function emptySource(id: string, layers: MapLayer[]) {
  const hasShapes = layers.some((layer) => layer.source === id && layer.type !== "symbol");
  const data = { type: "FeatureCollection", features: [] };
  // Not 0: a point that is rounded onto the border belongs to the next tile.
  return { type: "geojson", promoteId: "key", data, buffer: hasShapes ? 128 : 1 };
}

/** A flat, north-up map with the app's layers, still empty, on the offline ground. Throws in a browser without WebGL. */
export function createMap(engine: Engine, container: HTMLElement, props: MapSurfaceProps): MapLibreMap {
  const { initial, minZoom, maxZoom, sources, layers } = props;
  const style = {
    ...offlineStyle,
    sources: Object.fromEntries(sources.map(({ id }) => [id, emptySource(id, layers)])),
    layers: [...offlineStyle.layers, ...layers],
  } as Style;
  const map = new engine.Map({ ...options, ...initial, container, minZoom, maxZoom, style });
  map.touchZoomRotate.disableRotation();
  map.keyboard.disableRotation();
  // All that we need of the engine's 70 KB style sheet.
  Object.assign(map.getCanvas().style, { position: "absolute", left: "0", top: "0" });
  map.getCanvasContainer().style.touchAction = "none";
  // As a rule a tile that failed; the map goes on without it.
  map.on("error", ({ error }) => console.warn("map:", error?.message));
  return map;
}
