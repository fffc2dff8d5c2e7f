import type { MapLibreMap } from "maplibre-gl";
import type { MapPicture } from "../types";

const CLEAR_PIXEL = { width: 1, height: 1, data: new Uint8Array(4) };

async function decode({ source }: MapPicture): Promise<HTMLImageElement> {
  // In a browser the handle of a packaged picture is its address, or a record with it.
  const handle = source as string | { uri: string };
  const image = new Image();
  image.src = typeof handle === "string" ? handle : handle.uri;
  await image.decode();
  return image;
}

/** Gives the map each picture when a layer first needs it. */
export function supplyPictures(
  map: MapLibreMap,
  find: (key: string) => MapPicture | undefined,
  whenDrawn: () => Promise<void>,
  closed: AbortSignal,
) {
  map.on("styleimagemissing", async ({ id }) => {
    const picture = find(id);
    // The engine complains unless something stands in at once.
    map.addImage(id, CLEAR_PIXEL);
    const image = picture && (await decode(picture).catch(() => undefined));
    // Swapped while its tile is still being parsed, it would cost the tile its raw data, and queries their truth.
    await whenDrawn();
    if (!image || closed.aborted) return;
    map.removeImage(id);
    map.addImage(id, image, { pixelRatio: picture.scale });
  });
}
