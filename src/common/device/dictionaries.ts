import type { DataTypeRecord, ResultRecord } from "@/records";
import { persistor, setCollectDataType, setDeviceTypeMap, store } from "@/store";
import { request } from "../request/request";

const UNKNOWN_DATA_TYPE: DataTypeRecord = { type: 1, name: "", english_name: "", unit: "" };

/** The server's name of a device type. */
export function getDeviceTypeName(deviceType: number): string {
  return store.getState().deviceTypeMap[deviceType]?.device_name || "设备";
}

/** The server's entry of a data type; name and unit are empty for one that it does not know. */
export function getDataTypeInfo(dataType: number | string): DataTypeRecord {
  return store.getState().collectDataType[dataType] ?? UNKNOWN_DATA_TYPE;
}

/** The server's name of a data type; one that it does not know is called by its number. */
export const getDataTypeName = (dataType: number | string) => getDataTypeInfo(dataType).name || `数据类型${dataType}`;

async function dictionaryOf<Entry>(asking: Promise<ResultRecord<Entry[]>>, keyOf: (entry: Entry) => number) {
  const { code, data } = await asking;
  if (code !== 200 || !Array.isArray(data)) return null;
  return Object.fromEntries<Entry>(data.filter(Boolean).map((entry) => [keyOf(entry), entry]));
}

/** The server's data types by their number; null when they cannot be had. */
export const fetchDataTypes = () => dictionaryOf(request("getDataType"), ({ type }) => type);

/** Refreshes both dictionaries, silently: one that cannot be had stays as it was. */
export async function syncBaseDataFromServer(): Promise<void> {
  const [dataTypes, deviceTypes] = await Promise.all([
    fetchDataTypes(),
    dictionaryOf(request("getDeviceType"), ({ device_type }) => device_type),
  ]);
  if (dataTypes) store.dispatch(setCollectDataType(dataTypes));
  if (deviceTypes) store.dispatch(setDeviceTypeMap(deviceTypes));
  await persistor.flush();
}
