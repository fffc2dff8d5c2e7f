import type { MapLibreMap } from "maplibre-gl";
import type { Bounds } from "@/records";
import { moveDetector, sidesOf } from "../behaviour";
import type { MapRegion, MapSurfaceProps, MapView, Margin } from "../types";

/** Moves the camera of a map and reports its moves. */
export function driveCamera(map: MapLibreMap, props: () => MapSurfaceProps) {
  let goal: Partial<MapView> = {};
  let isReplacingMove = false;

  function region(): MapRegion {
    const bounds = map.getBounds();
    const [ne, sw] = [bounds.getNorthEast().toArray(), bounds.getSouthWest().toArray()];
    return { center: map.getCenter().toArray(), zoom: map.getZoom(), ne, sw };
  }

  async function moveCamera(to: Partial<MapView>, duration = 0): Promise<void> {
    goal = { ...(map.isEasing() && goal), ...to };
    isReplacingMove = true;
    map.stop();
    isReplacingMove = false;
    map.easeTo({ ...goal, duration });
    while (map.isEasing()) await map.once("moveend");
    goal = {};
  }

  async function fitBounds({ ne, sw }: Bounds, margin: Margin, duration?: number): Promise<void> {
    const view = map.cameraForBounds([sw, ne], { padding: sidesOf(margin) });
    if (view) await moveCamera({ center: view.center, zoom: view.zoom } as MapView, duration);
  }

  const hasMoved = moveDetector(region());
  map.on("move", ({ originalEvent }) => props().onRegionChanging?.(originalEvent !== undefined));
  map.on("moveend", ({ originalEvent }) => {
    if (!isReplacingMove && hasMoved(region())) props().onRegionChanged?.(region(), originalEvent !== undefined);
  });

  return { region: async () => region(), moveCamera, fitBounds };
}
