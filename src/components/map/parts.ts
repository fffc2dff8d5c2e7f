import type { Geometry } from "geojson";
import { GeoJsonUtil } from "@/common/GeoJsonUtil";
import type { FeatureProperties, MapFeature, MapFeatures, MapLayer, MapPicture, MapSource } from "@/platform/map/types";
import type { LngLat } from "@/records";

/** One thing that a map shows, such as the lands or the devices. A map is a list of parts, bottom to top. */
export interface MapPart {
  sources: MapSource[];
  /** Bottom to top. */
  layers: MapLayer[];
  /** Those that lie above the layers of all parts, and so are the first to take a press. */
  topLayers?: MapLayer[];
  /** The pictures that it needs beyond the markers. */
  images?: Record<string, MapPicture>;
  /** Its line layer whose width swells over and over. */
  pulseLayer?: string;
}

const feature = (geometry: Geometry, properties: FeatureProperties) => GeoJsonUtil.makeFeature(geometry, properties);
const closed = (vertices: readonly LngLat[]) => [...vertices, ...vertices.slice(0, 1)];

/** A point to draw. */
export const pointFeature = (position: LngLat, properties: FeatureProperties): MapFeature =>
  feature({ type: "Point", coordinates: position }, properties);

/** A line through some vertices and back to the first. */
export const ringFeature = (vertices: readonly LngLat[], properties: FeatureProperties): MapFeature =>
  feature({ type: "LineString", coordinates: closed(vertices) }, properties);

/** The area inside some vertices. */
export const polygonFeature = (vertices: readonly LngLat[], properties: FeatureProperties): MapFeature =>
  feature({ type: "Polygon", coordinates: [closed(vertices)] }, properties);

/** The data of a source. Keep it in `useMemo`: each new collection is sent to the engine. */
export const collectionOf = (features: MapFeature[]): MapFeatures => GeoJsonUtil.makeFeatureCollection(features);

/** The layout entry that shows or hides a layer. */
export const shownIf = (visible: boolean) => ({ visibility: visible ? ("visible" as const) : ("none" as const) });
