import { parseOutline } from "@/common/geo/outlines";
import { boundsOf, centerOf } from "@/platform/map/bounds";
import { labelImage } from "@/platform/map/labels/labelImage";
import type { LandParcelRecord } from "@/records";
import { collectionOf, pointFeature, polygonFeature, ringFeature } from "./parts";

const DEFAULT_LAND_COLOR = "#29B143";
const COUNT_SIZE = 12;

/** The colour in which a land is drawn. The engines drop or blacken what they cannot read as a colour. */
export const landColor = (color?: string | null) =>
  color && /^(#([\da-f]{3}){1,2}|rgba?\([\d\s.,]+\))$/i.test(color) ? color : DEFAULT_LAND_COLOR;

/** Everything that a map draws of some lands. Those without a sound outline are left out. */
export function landShapes(lands: readonly LandParcelRecord[]) {
  const drawable = lands
    .map((land) => ({ land, key: String(land.land_parcel_id), vertices: parseOutline(land.coordinates) }))
    .filter(({ vertices }) => vertices.length > 0);
  const warned = drawable
    .filter(({ land }) => Number(land.warning_num) > 0)
    .map((shape) => ({ ...shape, count: labelImage(String(shape.land.warning_num), COUNT_SIZE) }));

  return {
    byKey: new Map(drawable.map((shape) => [shape.key, shape])),
    fills: collectionOf(
      drawable.map(({ land, key, vertices }) => polygonFeature(vertices, { key, fillColor: landColor(land.color) })),
    ),
    warningOutlines: collectionOf(warned.map(({ key, vertices }) => ringFeature(vertices, { key }))),
    badges: collectionOf(
      warned.map(({ key, vertices, count }) => pointFeature(centerOf(vertices), { key, label: count.key })),
    ),
    counts: Object.fromEntries(warned.map(({ count }) => [count.key, count.image])),
  };
}

/** The box around the lands that can be drawn, if there are any. */
export function boundsOfLands(lands: readonly LandParcelRecord[]) {
  const vertices = lands.flatMap((land) => parseOutline(land.coordinates));
  return vertices.length > 0 ? boundsOf(vertices) : undefined;
}
