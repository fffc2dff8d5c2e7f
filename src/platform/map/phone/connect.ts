import type { CameraRef, MapRef, ViewState } from "@maplibre/maplibre-react-native";
import { onceEach, sidesOf } from "../behaviour";
import type { MapFeature, MapHandle, MapRegion, MapView, ScreenPoint } from "../types";

/** A move to where the camera stands ends without any event. */
const GRACE = 300;

export function regionOf({ center, zoom, bounds: [west, south, east, north] }: ViewState): MapRegion {
  return { center, zoom, ne: [east, north], sw: [west, south] };
}

/** What some layers draw in a box, or in the whole view; top-most first. */
export async function featuresIn(
  map: MapRef,
  layers: string[],
  box?: [ScreenPoint, ScreenPoint],
): Promise<MapFeature[]> {
  const found = box ? map.queryRenderedFeatures(box, { layers }) : map.queryRenderedFeatures({ layers });
  return onceEach((await found) as MapFeature[]);
}

/** The handle of a native map, and `arrived`, which is to be called at the end of every move. */
export function connect(map: MapRef, camera: CameraRef): MapHandle & { arrived(): void } {
  const waiting = new Set<() => void>();
  let goal: Partial<MapView> = {};

  /** The library resolves before the camera has arrived. */
  async function move(stop: Parameters<CameraRef["setStop"]>[0], duration = 0): Promise<void> {
    const arrival = new Promise<void>((resolve) => {
      const arrive = () => {
        waiting.delete(arrive);
        resolve();
      };
      waiting.add(arrive);
      setTimeout(arrive, duration + GRACE);
    });
    await camera.setStop({ ...stop, duration, ...(duration > 0 && { easing: "ease" }) });
    await arrival;
  }

  return {
    moveCamera(to, duration) {
      goal = { ...(waiting.size > 0 && goal), ...to };
      return move(goal, duration);
    },
    fitBounds({ ne, sw }, margin, duration) {
      goal = {};
      return move({ bounds: [...sw, ...ne], padding: sidesOf(margin) }, duration);
    },
    project: async (position) => map.project(position),
    unproject: async (point) => map.unproject(point),
    region: async () => regionOf(await map.getViewState()),
    visible: async (layerIds) => (await featuresIn(map, layerIds)).map(({ properties }) => properties),
    arrived() {
      for (const arrive of waiting) arrive();
    },
  };
}
