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

function dictionaryOf<Entry>({ code, data }: ResultRecord<Entry[]>, keyOf: (entry: Entry) => number) {
  if (code !== 200 || !Array.isArray(data)) return null;
  return Object.fromEntries<Entry>(data.filter(Boolean).map((entry) => [keyOf(entry), entry]));
}

const dataTypesIn = (answer: ResultRecord<DataTypeRecord[]>) => dictionaryOf(answer, ({ type }) => type);

/** The server's data types by their number; null when they cannot be had. */
export const fetchDataTypes = async () => dataTypesIn(await request("getDataType"));

/** Refreshes both dictionaries, silently: one that cannot be had stays as it was, and its failure is the answer. */
export async function syncBaseDataFromServer(): Promise<ResultRecord<never>> {
  const [data, devices] = await Promise.all([request("getDataType"), request("getDeviceType")]);
  const dataTypes = dataTypesIn(data);
  const deviceTypes = dictionaryOf(devices, ({ device_type }) => device_type);
  if (dataTypes) store.dispatch(setCollectDataType(dataTypes));
  if (deviceTypes) store.dispatch(setDeviceTypeMap(deviceTypes));
  await persistor.flush();
  return { code: data.code === 200 ? devices.code : data.code };
}
