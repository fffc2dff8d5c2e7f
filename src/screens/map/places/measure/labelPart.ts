import { collectionOf, labelImage, type MapLayer, type MapPart, pointFeature } from "@/components/map";
import type { LngLat } from "@/records";
import { areaLabels, edgeLabels, type Label } from "./measurements";

const AREA_TEXT_SIZE = 14;
const EDGE_TEXT_SIZE = 12;

function written(labels: Label[], size: number, grounded = false) {
  const pictures = labels.map(({ at, text }) => ({ at, ...labelImage(text, size, grounded) }));
  return {
    data: collectionOf(pictures.map(({ at, key }, index) => pointFeature(at, { key: String(index), label: key }))),
    images: Object.fromEntries(pictures.map(({ key, image }) => [key, image])),
  };
}

type PictureLayout = Extract<MapLayer, { type: "symbol" }>["layout"];

const pictureLayer = (id: string, source: string, layout: PictureLayout): MapLayer => ({
  id,
  type: "symbol",
  source,
  layout: { "icon-pitch-alignment": "map", ...layout },
});

/** On a small field the labels meet: those of the edges then leave the room to the area, which is placed first. */
const GIVES_WAY = { "icon-allow-overlap": false, "icon-ignore-placement": true };

/** The area and the edge lengths of an outline, written on the map. */
export function labelPart(corners: readonly LngLat[]): MapPart {
  const area = written(areaLabels(corners), AREA_TEXT_SIZE);
  const edges = written(edgeLabels(corners), EDGE_TEXT_SIZE, true);
  return {
    sources: [
      { id: "areaSource", data: area.data },
      { id: "edgeSource", data: edges.data },
    ],
    layers: [
      pictureLayer("edgeLengthLayer", "edgeSource", { "icon-image": ["get", "label"], ...GIVES_WAY }),
      pictureLayer("areaLayer", "areaSource", { "icon-image": ["get", "label"], "icon-allow-overlap": true }),
    ],
    images: { ...area.images, ...edges.images },
  };
}
