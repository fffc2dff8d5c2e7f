import { collectedAt, collectedThrough, DAY, type Get, hasSensors, rowsOf, Utils } from "@/common";
import type { CollectDataRecord, DeviceRef, ResultRecord, SensorLatestRecord } from "@/records";

/** A device's latest values. Those of its sensors are merged; of two with the same data type, the later one counts. */
export async function loadLatest(get: Get, device: DeviceRef): Promise<ResultRecord<CollectDataRecord>> {
  const { latest } = collectedThrough(get);
  if (!hasSensors(device.device_type)) return latest(device);
  const answer = await latest<SensorLatestRecord[]>(device);
  const sensors = rowsOf(answer.data);
  return { ...answer, data: Object.assign({}, ...sensors.map((sensor) => sensor.collect_data)) };
}

/** When the values were collected: the time of day, with the date once that is more than a day ago. */
export function collectionTime(latest: CollectDataRecord | undefined): string {
  const moment = collectedAt(latest);
  if (!moment) return "";
  const { mmdd_hhmm, timeStr } = Utils.formatDate(moment, "-");
  return Date.now() - moment.getTime() > DAY ? mmdd_hhmm : timeStr;
}
