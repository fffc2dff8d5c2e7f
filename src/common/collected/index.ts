export { Collected, collectedThrough, type Get } from "./Collected";
export { lastDays, wholeDays } from "./spans";
export { hasSensors, selectCollectEndpoint, sensorTarget } from "./targets";
