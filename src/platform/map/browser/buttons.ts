import type { MapLibreMap } from "maplibre-gl";
import { anchorOf, BUTTON_SIZE, layerIdsOf, MOST_BUTTONS, pressableSources } from "../behaviour";
import type { FeatureProperties, MapFeature, MapSource, MapSurfaceProps } from "../types";
import { featuresIn } from "./queries";

interface Target {
  source: MapSource;
  feature: FeatureProperties;
  whole?: MapFeature;
}

const clearButton = `position: absolute; width: ${BUTTON_SIZE}px; height: ${BUTTON_SIZE}px; padding: 0; border: 0; background: none; cursor: pointer`;

/** Keeps a button inside the map, also for a feature that shows only in part. */
const edgeOf = (middle: number, room: number) =>
  `${Math.max(0, Math.min(room - BUTTON_SIZE, middle - BUTTON_SIZE / 2))}px`;

/** Lays clear buttons over the pressable features, for keys and screen readers. Returns the call that places them anew. */
export function featureButtons(map: MapLibreMap, props: () => MapSurfaceProps): () => void {
  let buttons = new Map<string, HTMLButtonElement>();

  /** The first features that a source shows, each with its whole shape: a query gives only the piece in one tile. */
  function targetsOf(source: MapSource): Target[] {
    const shown = featuresIn(map, layerIdsOf(source, props().layers))
      .slice(0, MOST_BUTTONS)
      .map(({ properties }) => properties);
    const keys = new Set(shown.map(({ key }) => key));
    const wholes = source.data.features.filter(({ properties }) => keys.has(properties.key));
    return shown.map((feature) => ({
      source,
      feature,
      whole: wholes.find(({ properties }) => properties.key === feature.key),
    }));
  }

  function place(button: HTMLButtonElement, { source, feature, whole }: Target, level: number): void {
    const { x, y } = map.project(whole ? anchorOf(whole.geometry) : map.getCenter());
    const { width, height } = map.transform;
    button.type = "button";
    button.setAttribute("aria-label", source.label?.(feature) ?? "");
    button.style.cssText = `${clearButton}; left: ${edgeOf(x, width)}; top: ${edgeOf(y, height)}; z-index: ${level}`;
    button.onclick = (click) => {
      // A pointer's click goes on to the map and its hit test; Enter and screen readers mean this very feature.
      if (click.detail > 0) return;
      click.stopPropagation();
      props()
        .sources.find(({ id }) => id === source.id)
        ?.onPress?.(feature);
    };
    if (!button.isConnected) map.getCanvasContainer().append(button);
  }

  map.on("movestart", () => {
    for (const button of buttons.values()) button.hidden = button !== document.activeElement;
  });

  return () => {
    const { sources, layers } = props();
    const inView = pressableSources(sources, layers)
      .filter((source) => source.label)
      .flatMap(targetsOf);
    const before = buttons;
    buttons = new Map();
    for (const [rank, target] of inView.entries()) {
      const id = `${target.source.id} ${target.feature.key}`;
      // The same element as before, so that it keeps the keyboard's focus.
      const button = before.get(id) ?? document.createElement("button");
      button.hidden = false;
      place(button, target, inView.length - rank);
      buttons.set(id, button);
    }
    for (const [id, button] of before) if (!buttons.has(id)) button.remove();
  };
}
