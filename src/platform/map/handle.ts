import type { MapHandle, MapView } from "./types";

/** What screens hold of a map. Without a map (not drawable, or closed meanwhile) it rests at the initial view. */
export function handleOf(whenOpen: () => Promise<MapHandle | undefined>, initial: MapView): MapHandle {
  const ask = async <Answer>(question: (map: MapHandle) => Promise<Answer>, otherwise: Answer) => {
    const map = await whenOpen();
    return map ? question(map).catch(() => otherwise) : otherwise;
  };
  return {
    moveCamera: (to, duration) => ask((map) => map.moveCamera(to, duration), undefined),
    fitBounds: (bounds, margin, duration) => ask((map) => map.fitBounds(bounds, margin, duration), undefined),
    project: (position) => ask((map) => map.project(position), [0, 0]),
    unproject: (point) => ask((map) => map.unproject(point), initial.center),
    region: () => ask((map) => map.region(), { ...initial, ne: initial.center, sw: initial.center }),
    visible: (layerIds) => ask((map) => map.visible(layerIds), []),
  };
}
