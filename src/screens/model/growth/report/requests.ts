import { Collected, Constants, request, sensorTarget, Utils } from "@/common";
import type { CollectTarget, DeviceRef, GrowthAnalysisRecord, SensorConfigRecord, SummaryFieldRecord } from "@/records";

/** One target for each sensor of a device. Unlike the device's own pages, a report names a Z1 unit's sensors with "T". */
export async function fetchSensors(device: DeviceRef) {
  const { device_id, device_type } = device;
  if (device_type === Constants.VESK) return Collected.sensors(device);
  const isZ1 = device_type === Constants.Z1;
  const answer = await (isZ1
    ? request<SensorConfigRecord[]>("GET", "getNodeConfigure", { path: [device_id, device_id] })
    : request<SensorConfigRecord[]>("GET", "getSensorsOfNode", { path: [device_id] }));
  const data = Utils.rowsOf(answer.data).map(({ sensor_version, sensor_name }) =>
    sensorTarget(device, { sensor_id: `${isZ1 ? "T" : "S"}${sensor_version}`, sensor_name }),
  );
  return { ...answer, data };
}

/** The data types that have statistics, without the time. */
export async function fetchDataTypes({ device_type, sensor_version }: CollectTarget) {
  const answer = await request<{ summary_field_list?: SummaryFieldRecord[] }>("GET", "getCollectDataTypeOfDevice", {
    query: { device_type, sensor_version },
  });
  return {
    ...answer,
    data: Utils.rowsOf(answer.data?.summary_field_list).filter(({ data_type }) => Number(data_type)),
  };
}

/** Every data type's days over the report's period. */
export const fetchDays = (target: CollectTarget, { start_time, end_time }: GrowthAnalysisRecord) =>
  Collected.statistics(target, "daily", {
    start_time: `${start_time} 00:00:00`,
    end_time: `${end_time || Utils.formatDate(new Date(), "-").fullDateStr} 23:59:59`,
  });
