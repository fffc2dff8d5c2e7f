export { comparisonRoutes } from "./comparisons";
export { deviceRuleRoutes } from "./deviceRules";
export { deviceWarningRoutes } from "./deviceWarnings";
export { landRuleRoutes } from "./landRules";
export { landWarningRoutes } from "./landWarnings";
export { linkageRoutes } from "./linkages";
export { warnTemplateRoutes } from "./templates";
