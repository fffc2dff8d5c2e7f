import type { MapLibreMap } from "maplibre-gl";
import type { MapLayer, MapPicture, MapSource, MapSurfaceProps } from "../types";

async function decode({ source }: MapPicture): Promise<HTMLImageElement> {
  // In a browser the handle of a packaged picture is its address, or a record with it.
  const handle = source as string | { uri: string };
  const image = new Image();
  image.src = typeof handle === "string" ? handle : handle.uri;
  await image.decode();
  return image;
}

/** The keys of the pictures that a layer draws for the features of its source. */
function keysOf(layer: MapLayer, { id, data }: MapSource): string[] {
  const image = layer.source === id && layer.type === "symbol" && layer.layout?.["icon-image"];
  if (typeof image === "string") return [image];
  return Array.isArray(image) ? data.features.map(({ properties }) => String(properties[String(image[1])])) : [];
}

/** Gives the map its pictures, each when the first feature that needs it is about to be drawn. */
export function pictureSupply(map: MapLibreMap, props: () => MapSurfaceProps, closed: AbortSignal) {
  // Not those that failed: their features are drawn without them, until they are asked for again.
  const done = new Set<string>();

  async function add(key: string): Promise<void> {
    const picture = props().images[key];
    const image = picture && (await decode(picture).catch(() => undefined));
    if (image && !closed.aborted && !map.hasImage(key)) map.addImage(key, image, { pixelRatio: picture.scale });
    if (image) done.add(key);
  }

  /** Starts to add what a source still lacks; nothing when it has all it needs. */
  return (source: MapSource): Promise<unknown> | undefined => {
    const missing = [...new Set(props().layers.flatMap((layer) => keysOf(layer, source)))].filter(
      (key) => !done.has(key),
    );
    return missing.length > 0 ? Promise.all(missing.map(add)) : undefined;
  };
}
