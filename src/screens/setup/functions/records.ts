// How a catalogue entry and what the user has filled in become a function.
import { Constants, rowsOf, Utils } from "@/common";
import type { FormFieldRecord, SensorCatalogRecord, SensorConfigRecord } from "@/records";

/** The part of a function that its form decides. */
export type Settings = Partial<SensorConfigRecord>;

const DEFAULT_Z1_INTERVAL = 15;

/** What a function takes over from its entry in the catalogue. */
const identityOf = (entry: SensorCatalogRecord) => ({
  sensor_id: entry.id,
  sensor_name: entry.sensor_name,
  sensor_type: entry.sensor_type,
  sensor_hardware_version: entry.sensor_hardware_version,
  sensor_version: entry.function_type,
});

export const newFunction = (
  entry: SensorCatalogRecord,
  config_name: string,
  settings: Settings,
): SensorConfigRecord => ({ ...identityOf(entry), config_name, ...settings });

/** What the catalogue doesn't say, or hasn't said yet, stays as it is stored. */
export function alteredFunction(
  stored: SensorConfigRecord,
  entry: SensorCatalogRecord | undefined,
  config_name: string,
  settings: Settings,
): SensorConfigRecord {
  const known = Object.entries(entry ? identityOf(entry) : {}).filter(([, value]) => !Utils.isEmpty(value));
  return { ...stored, ...Object.fromEntries(known), config_name, ...settings };
}

export const collectionSettings = (deviceType: number, interval: number, form: FormFieldRecord[]): Settings => ({
  type: 1,
  control_status: Constants.SWITCH_STATUS_CODE.CLOSE,
  on_time_control: deviceType === Constants.BATTERY_NODE ? 0 : 1,
  time_config: [{ interval_time: interval }],
  form_design_list: form,
});

/** A Z1 unit collects all day, at an interval that is not the user's choice. */
export function newZ1Function(entry: SensorCatalogRecord, name: string, form?: FormFieldRecord[]) {
  const interval_time = entry.fix_config_time || DEFAULT_Z1_INTERVAL;
  return newFunction(entry, name, {
    type: 1,
    time_config: [{ interval_time, start_hour: 0, start_minute: 0, end_hour: 23, end_minute: 59 }],
    ...(form && { form_design_list: form }),
  });
}

export const formOf = (holder?: { form_design_list?: FormFieldRecord[] | null }) => rowsOf(holder?.form_design_list);

export const hasForm = (holder: SensorCatalogRecord | SensorConfigRecord) => formOf(holder).length > 0;
