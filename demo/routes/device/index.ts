export { deviceCommentRoutes } from "./comments";
export { controlGroupRoutes } from "./controlGroups";
export { deviceDistributionRoutes } from "./distribution";
export { functionRoutes } from "./functions";
export { deviceGroupRoutes } from "./groups";
export { deviceListRoutes } from "./list";
export { deviceLocationRoutes } from "./location";
export { deviceRelationRoutes } from "./relation";
