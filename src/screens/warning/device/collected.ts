import { Collected, Constants, hasSensors, request, rowsOf } from "@/common";
import type { CollectDataRecord, DeviceRef, SensorLatestRecord } from "@/records";

/** Devices with sensors are asked for by id, each family in its own list; all others by their type. */
const FAMILIES: Record<number, "node" | "transfer" | "vesk"> = {
  [Constants.BATTERY_NODE]: "node",
  [Constants.POWERED_NODE]: "node",
  [Constants.Z1]: "transfer",
  [Constants.VESK]: "vesk",
};

const NOBODY = { vesk_id_list: [], device_type_list: [], node_id_list: [], transfer_id_list: [] };

/** The data types that a device's rules may watch, each once. */
export async function fetchDeviceDataTypes({ device_id, device_type }: DeviceRef) {
  const family = FAMILIES[device_type];
  const asked = family ? { [`${family}_id_list`]: [device_id] } : { device_type_list: [device_type] };
  const answer = await request("getCollectDataTypeOfDevices", { body: { ...NOBODY, ...asked } });
  const sensors = family
    ? Object.values(answer.data?.[`${family}_field_config_list`]?.[device_id] ?? {})
    : [answer.data?.fix_device_config_list?.[device_type]];
  const fields = sensors.flatMap((sensor) => rowsOf(sensor?.device_warn_field_list));
  return { ...answer, data: [...new Set(fields.map(({ data_type }) => data_type))] };
}

/** A device's latest values in one record; of two sensors with the same data type the later one counts. */
export async function fetchLatestValues(device: DeviceRef) {
  if (!hasSensors(device.device_type)) return Collected.latest(device);
  const answer = await Collected.latest<SensorLatestRecord[]>(device);
  const data: CollectDataRecord = Object.assign({}, ...rowsOf(answer.data).map((sensor) => sensor.collect_data));
  return { ...answer, data };
}
