export { channelRoutes } from "./channels";
