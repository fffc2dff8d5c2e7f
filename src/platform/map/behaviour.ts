// What the phone's map and the browser's have in common.
import type { Geometry } from "geojson";
import { useCallback, useEffect, useRef, useState } from "react";
import type { LngLat } from "@/records";
import { centerOf } from "./bounds";
import type { MapLayer, MapSource, MapView, Margin } from "./types";

const READY_AT_LATEST = 2000;
const DEFAULT_HIT_BOX = 44;
const PULSE_WIDTHS = [1, 1.8, 2.6, 3.4, 4.2, 5];
const PULSE_PERIOD = 300;

/** At most so many features of each source get a button for keys and screen readers, each of this size. */
export const MOST_BUTTONS = 50;
export const BUTTON_SIZE = 24;

/**
 * Whether the map counts as ready, and the call by which the engine says so. Slow imagery never holds a screen up, but
 * before the engine has begun there is no map.
 */
export function useReady(onReady?: () => void, hasBegun = true): [ready: boolean, markReady: () => void] {
  const [ready, setReady] = useState(false);
  const reported = useRef(false);

  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setReady(true), READY_AT_LATEST);
    return () => clearTimeout(timer);
  }, [hasBegun]);

  useEffect(() => {
    if (!ready || reported.current) return;
    reported.current = true;
    onReady?.();
  });

  return [ready, useCallback(() => setReady(true), [])];
}

/** Makes the test whether a view differs from the one before. The engines also report a mere change of size as a move. */
export function moveDetector(initial: MapView): (view: MapView) => boolean {
  let last = initial;
  return (view) => {
    const changes = [view.center[0] - last.center[0], view.center[1] - last.center[1], view.zoom - last.zoom];
    last = view;
    return changes.some((change) => Math.abs(change) > 1e-8);
  };
}

/** Feeds the widths of a pulsing line to `setWidth` until the returned function is called. */
export function pulse(setWidth: (width: number) => void): () => void {
  let step = 0;
  const beat = () => setWidth(PULSE_WIDTHS[step++ % PULSE_WIDTHS.length] as number);
  const timer = setInterval(beat, PULSE_PERIOD / PULSE_WIDTHS.length);
  return () => clearInterval(timer);
}

export const sidesOf = (margin: Margin) =>
  typeof margin === "number" ? { top: margin, right: margin, bottom: margin, left: margin } : margin;

/** How far from the finger a feature of this source may lie. */
export const reachOf = (source: MapSource) => (source.hitBox ?? DEFAULT_HIT_BOX) / 2;

export const layerIdsOf = (source: MapSource, layers: MapLayer[]) =>
  layers.filter((layer) => layer.source === source.id).map((layer) => layer.id);

/** The pressable sources, the one with the top-most layer first. */
export function pressableSources(sources: MapSource[], layers: MapLayer[]): MapSource[] {
  const ids = new Set(layers.map((layer) => layer.source).reverse());
  return [...ids].flatMap((id) => sources.filter((source) => source.id === id && source.onPress));
}

/** Keeps the first feature of each key: tile borders and further layers repeat them. */
export function onceEach<Found extends { properties: { key?: unknown } | null }>(features: Found[]): Found[] {
  const seen = new Set<unknown>();
  return features.filter(({ properties }) => !seen.has(properties?.key) && seen.add(properties?.key));
}

/** Where the button of a feature stands. */
export function anchorOf(geometry: Geometry): LngLat {
  const numbers = ("coordinates" in geometry ? geometry.coordinates : []).flat(3);
  return centerOf(numbers.flatMap((longitude, at) => (at % 2 ? [] : [[longitude, numbers[at + 1]] as LngLat])));
}
