export { Collected, collectedThrough, type Get } from "./Collected";
export { lastDays, type TimeSpan, wholeDays } from "./spans";
export { hasSensors, selectCollectEndpoint, sensorTarget } from "./targets";
