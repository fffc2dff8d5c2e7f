export { weatherRoutes } from "./weather";
