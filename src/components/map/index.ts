// The door of the maps. It is apart from the kit's, so that the maps stay out of the first script.
export { labelImage } from "@/platform/map/labels/labelImage";
export type { FeatureProperties, MapFeature, MapFilter, MapHandle, MapLayer, MapRegion } from "@/platform/map/types";
export { FarmLandsMap, type FarmLandsMapProps, frameFarm } from "./FarmLandsMap";
export { NewLandConfirm, RetryCard } from "./farm/cards";
export { LandBriefCard } from "./farm/LandBriefCard";
export { landActions, openLandWarnings, undoButton } from "./farm/landActions";
export { useFarmElements } from "./farm/useFarmElements";
export { LocationMap, MODE } from "./location/LocationMap";
export { nearbyButton } from "./location/nearbyButton";
export { usePlacement } from "./location/usePlacement";
export { CARD_PHOTO, CardButtons, CardWaiting, card, MapCard } from "./MapCard";
export { MapDock } from "./MapDock";
export { deviceMarker, farmMarker, markerPart } from "./markers";
export { collectionOf, type MapPart, pointFeature } from "./parts";
export { DEFAULT_VIEW, PLACE_ZOOM, SatelliteMap } from "./SatelliteMap";
export { type LandDrawing, useLandDrawing } from "./useLandDrawing";
export { type LandEditLayer, useLandEditLayer } from "./useLandEditLayer";
export { useLandLayers } from "./useLandLayers";
