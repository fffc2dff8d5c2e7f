export { tokenRoutes } from "./token";
