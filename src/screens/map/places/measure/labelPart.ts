import { ImageAssets } from "@/assets";
import { collectionOf, labelImage, type MapLayer, type MapPart, mapPicture, pointFeature } from "@/components/map";
import type { LngLat } from "@/records";
import { areaLabels, edgeLabels, type Label } from "./measurements";

const AREA_TEXT_SIZE = 14;
const EDGE_TEXT_SIZE = 12;

function written(labels: Label[], size: number) {
  const pictures = labels.map(({ at, text }) => ({ at, ...labelImage(text, size) }));
  return {
    data: collectionOf(pictures.map(({ at, key }, index) => pointFeature(at, { key: String(index), label: key }))),
    images: Object.fromEntries(pictures.map(({ key, image }) => [key, image])),
  };
}

const pictureLayer = (id: string, source: string, image: string | ["get", string], size = 1): MapLayer => ({
  id,
  type: "symbol",
  source,
  layout: { "icon-image": image, "icon-size": size, "icon-allow-overlap": true, "icon-pitch-alignment": "map" },
});

/** The area and the edge lengths of an outline, written on the map. */
export function labelPart(corners: readonly LngLat[]): MapPart {
  const area = written(areaLabels(corners), AREA_TEXT_SIZE);
  const edges = written(edgeLabels(corners), EDGE_TEXT_SIZE);
  return {
    sources: [
      { id: "areaSource", data: area.data },
      { id: "edgeSource", data: edges.data },
    ],
    layers: [
      pictureLayer("edgeGroundLayer", "edgeSource", "DistanceBG", 0.6),
      pictureLayer("edgeLengthLayer", "edgeSource", ["get", "label"]),
      // On a small field the labels meet, and the area is what the user wants to know.
      pictureLayer("areaLayer", "areaSource", ["get", "label"]),
    ],
    images: { DistanceBG: mapPicture(ImageAssets.DistanceBG), ...area.images, ...edges.images },
  };
}
