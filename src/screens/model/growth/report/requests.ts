import { Collected, Constants, daySpan, dayText, request, rowsOf } from "@/common";
import type { CollectTarget, DeviceRef, GrowthAnalysisRecord } from "@/records";

/** One target for each sensor of a device. Unlike the device's own pages, a report names a Z1 unit's sensors with "T". */
export async function fetchSensors(device: DeviceRef) {
  const answer = await Collected.sensors(device);
  const isZ1 = device.device_type === Constants.Z1;
  const data = answer.data?.map((sensor) => ({
    ...sensor,
    device_name: sensor.sensor_name,
    sensor_version: isZ1 ? sensor.sensor_version?.replace("Z", "T") : sensor.sensor_version,
  }));
  return { ...answer, data };
}

/** The data types that have statistics, without the time. */
export async function fetchDataTypes({ device_type, sensor_version }: CollectTarget) {
  const answer = await request("getCollectDataTypeOfDevice", { query: { device_type, sensor_version } });
  return {
    ...answer,
    data: rowsOf(answer.data?.summary_field_list).filter(({ data_type }) => Number(data_type)),
  };
}

/** Every data type's days over the report's period. */
export const fetchDays = (target: CollectTarget, { start_time, end_time }: GrowthAnalysisRecord) =>
  Collected.statistics(target, "daily", daySpan(start_time, end_time || dayText(new Date())));
