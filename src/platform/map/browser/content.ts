import type { FilterSpecification, GeoJSONSource, MapLibreMap } from "maplibre-gl";
import type { MapLayer, MapSurfaceProps } from "../types";
import { difference } from "./difference";

/** Above so many features it pays to send only what changed. */
const LARGE_SOURCE = 500;
const LONGEST_WAIT = 1000;

const same = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * When pictures arrive while a tile is being parsed, the engine may drop the tile's raw data. It still draws the
 * tile, but every query of it throws, and so no marker can be pressed, until the source is sent again.
 */
const isLostIndex = (failure: unknown) => failure instanceof Error && /out of bounds/i.test(failure.message);

function changes(last: object = {}, next: object = {}): [name: string, value: unknown][] {
  const [before, after] = [new Map(Object.entries(last)), new Map(Object.entries(next))];
  const names = [...new Set([...before.keys(), ...after.keys()])];
  return names.filter((name) => !same(before.get(name), after.get(name))).map((name) => [name, after.get(name)]);
}

/** Keeps the sources and layers of a map in line with the props, and knows when the picture has caught up. */
export function followContent(map: MapLibreMap, props: () => MapSurfaceProps, onDrawn: () => void) {
  const sent = new Map(props().sources.map(({ id, data }) => [id, data]));
  const styled = new Map(props().layers.map((layer) => [layer.id, layer]));
  const sending = new Set<string>();
  let outdated = true;

  /** One job at a time for each source: the engine loses features when differences queue up. */
  async function send(id: string, afresh = false): Promise<void> {
    const source = map.getSource<GeoJSONSource>(id);
    const last = sent.get(id);
    const next = props().sources.find((one) => one.id === id)?.data;
    if (!source || !last || !next || (next === last && !afresh) || sending.has(id)) return;
    sent.set(id, next);
    sending.add(id);
    outdated = true;
    const change = !afresh && next.features.length > LARGE_SOURCE && difference(last, next);
    await (change ? source.updateData(change, true) : source.setData(next, true));
    sending.delete(id);
    return send(id);
  }

  function restyle(next: MapLayer): void {
    const last = styled.get(next.id);
    if (!last || same(last, next) || !map.getLayer(next.id)) return;
    styled.set(next.id, next);
    outdated = true;
    for (const [name, value] of changes(last.paint, next.paint)) map.setPaintProperty(next.id, name, value);
    for (const [name, value] of changes(last.layout, next.layout)) map.setLayoutProperty(next.id, name, value);
    map.setFilter(next.id, next.filter as FilterSpecification | undefined);
  }

  function update(): void {
    for (const { id } of props().sources) void send(id);
    for (const layer of props().layers) restyle(layer);
  }

  // Sources and layers exist only from here on.
  map.on("style.load", update);
  map.on("moveend", () => {
    outdated = true;
  });
  map.on("sourcedata", ({ sourceId }) => {
    outdated ||= sent.has(sourceId);
  });
  // Not "idle": that never comes while a line pulses, and it waits for the imagery.
  map.on("render", () => {
    if (!outdated || map.isMoving() || ![...sent.keys()].every((id) => map.getSource(id) && map.isSourceLoaded(id)))
      return;
    outdated = false;
    try {
      onDrawn();
    } catch (failure) {
      if (!isLostIndex(failure)) throw failure;
      for (const id of sent.keys()) void send(id, true);
    }
  });

  return {
    update,
    /** Right after a jump or a change the engine still answers queries from the old picture. */
    async whenDrawn(): Promise<void> {
      const end = performance.now() + LONGEST_WAIT;
      while (outdated && performance.now() < end) await new Promise((resolve) => setTimeout(resolve, 16));
    },
  };
}
