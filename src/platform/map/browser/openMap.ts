import type { LngLat } from "@/records";
import { press } from "../press";
import type { MapHandle, MapSurfaceProps, ScreenPoint } from "../types";
import { featureButtons } from "./buttons";
import { driveCamera } from "./camera";
import { followContent } from "./content";
import { createMap, loadEngine } from "./engine";
import { followImagery } from "./imagery";
import { featuresIn } from "./queries";

export interface OpenMap extends MapHandle {
  /** Brings the drawing in line with the latest props. */
  update(): void;
  /** Asks again for the imagery and the markers' pictures that did not come. */
  completeImagery(): Promise<void>;
  setLineWidth(layerId: string, width: number): void;
}

/** Draws a map into an element until `closed` is aborted. Rejects when the browser cannot draw one. */
export async function openMap(
  container: HTMLElement,
  props: () => MapSurfaceProps,
  { onLost, onLoad, onDrawn }: Record<"onLost" | "onLoad" | "onDrawn", () => void>,
  closed: AbortSignal,
): Promise<OpenMap> {
  const engine = await loadEngine(onLost, closed);
  const map = createMap(engine, container, props());
  closed.addEventListener("abort", () => map.remove());

  const placeButtons = featureButtons(map, props);
  const noteDrawn = () => {
    placeButtons();
    onDrawn();
  };
  const content = followContent(map, props, noteDrawn, closed);
  const completeImagery = followImagery(map, closed);
  map.on("load", onLoad);
  const project = (position: LngLat): ScreenPoint => {
    const { x, y } = map.project(position);
    return [x, y];
  };
  map.on("click", ({ point: { x, y }, lngLat }) => {
    void press(props(), [x, y], lngLat.toArray(), { project, featuresIn: (...where) => featuresIn(map, ...where) });
  });

  return {
    ...driveCamera(map, props),
    update: content.update,
    completeImagery() {
      content.completePictures();
      return completeImagery();
    },
    project: async (position) => project(position),
    unproject: async (point) => map.unproject(point).toArray(),
    async visible(layerIds) {
      await content.whenDrawn();
      return closed.aborted ? [] : featuresIn(map, layerIds).map(({ properties }) => properties);
    },
    setLineWidth(layerId, width) {
      if (map.getLayer(layerId)) map.setPaintProperty(layerId, "line-width", width, { validate: false });
    },
  };
}
