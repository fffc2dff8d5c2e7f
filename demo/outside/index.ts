// Everything the app talks to besides the API, one line for each module.
export { updateRoutes } from "./updates";
