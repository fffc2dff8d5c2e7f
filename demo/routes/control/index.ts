export { controllerButtonRoutes } from "./buttons";
export { controllerCommandRoutes } from "./commands";
export { controllerGroupRoutes } from "./groups";
