import { request, Utils } from "@/common";
import type {
  BarnChartRecord,
  BarnDeviceRef,
  BarnHistoryRecord,
  BarnLayerDataMap,
  BarnRecord,
  DeviceRecord,
  PagedListRecord,
} from "@/records";

type BarnID = string | undefined;

/** All barns of a farm in one page; an empty name means all. */
export const fetchBarns = (farm_id: string, room_name: string) =>
  request<PagedListRecord<BarnRecord>>("GET", "getBarnList", {
    query: { farm_id, page_no: 0, page_size: 999_999, room_name },
  });

export const fetchBarn = (room_id: BarnID) => request<BarnRecord>("GET", "getBarnDetail", { query: { room_id } });

/** A success always has data, so that no data means that none has ever come. */
export async function fetchLayerData(room_id: BarnID) {
  const answer = await request<BarnLayerDataMap>("GET", "getAllBarnDeviceData", { path: [room_id] });
  return { ...answer, data: answer.code === 200 ? (answer.data ?? {}) : undefined };
}

export const fetchRuns = (room_id: BarnID, page_no: number) =>
  request<PagedListRecord<BarnHistoryRecord>>("GET", "getBarnWorkHistory", {
    query: { room_id, page_no, page_size: 30 },
  });

export const fetchCurves = (room_id: string, layer_id: string, start?: number | null, stop?: number | null) =>
  request<BarnChartRecord>("GET", "getBarnChartData", {
    path: [room_id, layer_id],
    // The server spells the second key so.
    query: { start_drying_time: Utils.parseTime(start), end_dryingTime: Utils.parseTime(stop) },
  });

export const fetchDevicesForBarn = (farm_id: string | undefined, device_name: string) =>
  request<DeviceRecord[]>("GET", "getDevicesForBarn", { path: [farm_id], query: { device_name } });

export const bindDevices = (layer_id: string, device_list: BarnDeviceRef[]) =>
  request("POST", "bindDeviceToBarnLayer", { body: { device_list, layer_id } });

export const beginBake = (room_id: BarnID, start_drying_time: number) =>
  request("PUT", "barnBeginBake", { query: { room_id, start_drying_time } });

/** The layers' values become the run's entry in the log for good, so without any they are asked for once more. */
export async function stopBake(room_id: BarnID, stop_drying_time: number, held?: BarnLayerDataMap) {
  const values = held ?? (await fetchLayerData(room_id)).data ?? {};
  return request("PUT", "barnStopBake", { body: { history_data: JSON.stringify(values), room_id, stop_drying_time } });
}
