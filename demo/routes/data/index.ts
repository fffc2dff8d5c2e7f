export { bakingRoutes } from "./baking";
export { collectionRoutes } from "./collection";
export { filmRoutes } from "./films";
export { growthReportRoutes } from "./growthReports";
export { plantingModelRoutes } from "./plantingModels";
export { recordingRoutes } from "./recordings";
export { dataShareRoutes } from "./shares";
export { warmthRoutes } from "./warmth";
