export { comparisonRoutes } from "./comparisons";
export { deviceRuleRoutes } from "./deviceRules";
export { deviceWarningRoutes } from "./deviceWarnings";
export { landRuleRoutes } from "./landRules";
export { landWarningRoutes } from "./landWarnings";
export { warnTemplateRoutes } from "./templates";
