export { collectionRoutes } from "./collection";
export { filmRoutes } from "./films";
export { dataShareRoutes } from "./shares";
