export { Collected, collectedThrough, type Get } from "./Collected";
export {
  type CollectedValue,
  collectedAt,
  collectedPhoto,
  collectedValue,
  collectedValues,
  isValueType,
} from "./collectedData";
export { lastDays, untilNow, wholeDays } from "./spans";
export { inHours, isLightDuration, statColumns, statisticsByType, type TypeStatistics } from "./statistics";
export { hasSensors, selectCollectEndpoint, sensorTarget } from "./targets";
