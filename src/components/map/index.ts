// The door of the maps. It is apart from the kit's, so that the maps stay out of the first script.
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
export { MAP_BUTTON_GUARD, MapButtons } from "./MapButtons";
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
