export { boundsOf, centerOf } from "@/platform/map/bounds";
export { areaOf, distanceBetween, radiusOf } from "./measure";
export { openMapNavigation } from "./openMapNavigation";
export { LEAST_VERTICES, parseOutline, writeOutline } from "./outlines";
export { addressAt, findPlace, locate } from "./places";
export { toPoint } from "./points";
export { devicesAround, farmsAround } from "./pointsAround";
