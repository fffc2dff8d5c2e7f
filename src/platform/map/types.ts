import type { LayerSpecification } from "@maplibre/maplibre-react-native";
import type { Feature, FeatureCollection, Geometry } from "geojson";
import type { Ref } from "react";
import type { Bounds, LngLat } from "@/records";

/** Flat values only: the engines hand nested ones back as text. */
export interface FeatureProperties {
  /** Unique in its source, such as "device:17". */
  key: string;
  [name: string]: string | number | boolean | null | undefined;
}
export type MapFeature = Feature<Geometry, FeatureProperties>;
export type MapFeatures = FeatureCollection<Geometry, FeatureProperties>;

export interface MapSource {
  id: string;
  /** Replaced as a whole, never changed in place. Unchanged features keep their identity, so only the rest is sent. */
  data: MapFeatures;
  /** Makes the source pressable; gets the top-most feature under the finger. */
  onPress?: (feature: FeatureProperties) => void;
  /** The side of the square around the finger that counts as a hit, in points. */
  hitBox?: number;
  /** What a screen reader calls a feature of a pressable source. */
  label?: (feature: FeatureProperties) => string;
}

/**
 * A style layer without text: phones have no letters for maps, so numbers are pictures (`labelImage`).
 * Its `icon-image` is a picture's key, or `["get", property]`.
 */
export type MapLayer = Extract<LayerSpecification, { type: "fill" | "line" | "circle" | "symbol" }>;
export type MapFilter = MapLayer["filter"];

export interface MapPicture {
  /** A packaged picture or a data address. */
  source: number | string;
  /** Pixels a point. */
  scale: number;
}

export interface MapView {
  center: LngLat;
  zoom: number;
}

export interface MapRegion extends MapView, Bounds {}

/** Points from the map's top left corner. */
export type ScreenPoint = [x: number, y: number];

/** The same space on all sides, or one for each. */
export type Margin = number | { top: number; right: number; bottom: number; left: number };

/** May be called as soon as the map is mounted: every call waits for the engine. */
export interface MapHandle {
  /** Resolves when the camera has arrived; without a duration it jumps. Calls during a move add up. */
  moveCamera(to: Partial<MapView>, duration?: number): Promise<void>;
  fitBounds(bounds: Bounds, margin: Margin, duration?: number): Promise<void>;
  project(position: LngLat): Promise<ScreenPoint>;
  unproject(point: ScreenPoint): Promise<LngLat>;
  region(): Promise<MapRegion>;
  /** The features that these layers draw in the view, each once, top-most first. */
  visible(layerIds: string[]): Promise<FeatureProperties[]>;
}

export interface MapSurfaceProps {
  /** The ids of sources and layers stay the same for the life of a map; switch layers by their `visibility`. */
  sources: MapSource[];
  /** Bottom to top. */
  layers: MapLayer[];
  /** By the key that `icon-image` names. A key's picture never changes. */
  images: Record<string, MapPicture>;
  initial: MapView;
  minZoom: number;
  maxZoom: number;
  /** Grows now and then, and when the network has come back; each time, imagery that is missing is asked for again. */
  tries: number;
  /** A line layer whose width swells over and over. */
  pulseLayer?: string;
  /** Once: after the first full drawing or after two seconds, whichever comes first. */
  onReady?: () => void;
  /** A press that no pressable source takes. */
  onPress?: (position: LngLat) => void;
  onRegionChanging?: (byUser: boolean) => void;
  /** At the end of every move that changed the centre or the zoom. */
  onRegionChanged?: (region: MapRegion, byUser: boolean) => void;
  ref?: Ref<MapHandle>;
}
