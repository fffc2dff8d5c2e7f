// Everything the app talks to besides the API, one line for each module.

export { storageRoutes } from "../storage/routes";
export { geocoderRoutes } from "./geocoder";
export { liveStreamRoutes } from "./liveStreams";
export { pageRoutes } from "./pages";
export { tileRoutes } from "./tiles";
export { updateRoutes } from "./updates";
