// The door of the maps. Their engine is fetched when the first map opens.
export { labelImage } from "@/platform/map/labels/labelImage";
export type {
  FeatureProperties,
  MapFeature,
  MapFeatures,
  MapFilter,
  MapHandle,
  MapLayer,
  MapRegion,
  MapView,
  ScreenPoint,
} from "@/platform/map/types";
export { FarmLandsMap, type FarmLandsMapProps, frameFarm } from "./FarmLandsMap";
export { boundsOfLands } from "./lands";
export { LocationMap, MODE } from "./location/LocationMap";
export { usePlacement } from "./location/usePlacement";
export { MapDock } from "./MapDock";
export {
  deviceMarker,
  farmMarker,
  getDeviceIcon,
  getIconSymbol,
  type MarkerKey,
  mapPicture,
  markerPart,
} from "./markers";
export { collectionOf, type MapPart, pointFeature, shownIf } from "./parts";
export { DEFAULT_VIEW, PLACE_ZOOM, SatelliteMap } from "./SatelliteMap";
export { type LandDrawing, useLandDrawing } from "./useLandDrawing";
export { type LandEditLayer, useLandEditLayer } from "./useLandEditLayer";
export { useLandLayers } from "./useLandLayers";
