import type { FilterSpecification, GeoJSONSource, MapLibreMap } from "maplibre-gl";
import type { MapFeatures, MapLayer, MapSource, MapSurfaceProps } from "../types";
import { difference } from "./difference";
import { pictureSupply } from "./pictures";

/** Between two collections of more features than this it pays to send only what changed. */
const LARGE_SOURCE = 500;
const LONGEST_WAIT = 1000;

const isLarge = ({ features }: MapFeatures) => features.length > LARGE_SOURCE;
const same = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

function changes(last: object = {}, next: object = {}): [name: string, value: unknown][] {
  const [before, after] = [new Map(Object.entries(last)), new Map(Object.entries(next))];
  const names = [...new Set([...before.keys(), ...after.keys()])];
  return names.filter((name) => !same(before.get(name), after.get(name))).map((name) => [name, after.get(name)]);
}

/**
 * Keeps the sources and layers of a map in line with the props, and knows when the picture has caught up.
 *
 * Each source gets one job at a time, and its pictures before its data. The engine starts a tile anew at every change
 * of its data, layers or pictures. A tile that is interrupted twice is still drawn, but its queries are answered from
 * the data before: a press then finds the wrong feature, or throws. Differences that queue up lose features, too.
 */
export function followContent(
  map: MapLibreMap,
  props: () => MapSurfaceProps,
  onDrawn: () => void,
  closed: AbortSignal,
) {
  const supplyPictures = pictureSupply(map, props, closed);
  const sent = new Map<string, MapFeatures>();
  const styled = new Map(props().layers.map((layer) => [layer.id, layer]));
  const working = new Set<string>();
  let outdated = true;

  const isIdle = ({ id }: MapSource) => !working.has(id) && map.getSource(id) && map.isSourceLoaded(id);

  async function send(next: MapSource): Promise<void> {
    const { id, data } = next;
    const pictures = supplyPictures(next);
    if (pictures) await pictures;
    // A move may have begun new tiles meanwhile: then a later frame tries again.
    if (closed.aborted || !map.isSourceLoaded(id)) return;

    const last = sent.get(id);
    sent.set(id, data);
    const source = map.getSource<GeoJSONSource>(id);
    const change = last && isLarge(last) && isLarge(data) && difference(last, data);
    await (change ? source?.updateData(change, true) : source?.setData(data, true));
  }

  async function restyle(layers: MapLayer[]): Promise<void> {
    for (const next of layers) {
      const last = styled.get(next.id);
      styled.set(next.id, next);
      for (const [name, value] of changes(last?.paint, next.paint)) map.setPaintProperty(next.id, name, value);
      for (const [name, value] of changes(last?.layout, next.layout)) map.setLayoutProperty(next.id, name, value);
      map.setFilter(next.id, next.filter as FilterSpecification | undefined);
    }
    // Only then has the engine begun with the tiles.
    await map.once("render");
  }

  async function catchUp(source: MapSource): Promise<void> {
    const layers = props().layers.filter((layer) => layer.source === source.id && !same(layer, styled.get(layer.id)));
    if (layers.length === 0 && source.data === sent.get(source.id)) return;
    outdated = true;
    if (!isIdle(source)) return;
    working.add(source.id);
    await (layers.length > 0 ? restyle(layers) : send(source));
    working.delete(source.id);
    if (!closed.aborted) map.triggerRepaint();
  }

  function update(): void {
    for (const source of props().sources) void catchUp(source);
  }

  map.on("moveend", () => {
    outdated = true;
  });
  map.on("sourcedata", ({ sourceId }) => {
    outdated ||= sent.has(sourceId);
  });
  // Not "idle": that never comes while a line pulses, and it waits for the imagery.
  map.on("render", () => {
    if (!outdated) return;
    update();
    if (map.isMoving() || !props().sources.every(isIdle)) return;
    outdated = false;
    onDrawn();
  });

  return {
    update,
    /** Asks again for the pictures that did not come. The engine then draws their features. */
    completePictures() {
      for (const source of props().sources) void supplyPictures(source);
    },
    /** Right after a jump or a change the engine still answers queries from the old picture. */
    async whenDrawn(): Promise<void> {
      const end = performance.now() + LONGEST_WAIT;
      while (outdated && performance.now() < end) await new Promise((resolve) => setTimeout(resolve, 16));
    },
  };
}
