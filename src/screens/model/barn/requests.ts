import { request, Utils } from "@/common";
import type { BarnDeviceRef, BarnLayerDataMap } from "@/records";

type BarnID = string | undefined;

/** All barns of a farm in one page; an empty name means all. */
export const fetchBarns = (farm_id: string, room_name: string) =>
  request("getBarnList", { query: { farm_id, page_no: 0, page_size: 999_999, room_name } });

export const fetchBarn = (room_id: BarnID) => request("getBarnDetail", { query: { room_id } });

/** A success always has data, so that no data means that none has ever come. */
export async function fetchLayerData(room_id: BarnID) {
  const answer = await request("getAllBarnDeviceData", { path: [room_id] });
  return { ...answer, data: answer.code === 200 ? (answer.data ?? {}) : undefined };
}

export const fetchRuns = (room_id: BarnID, page_no: number) =>
  request("getBarnWorkHistory", { query: { room_id, page_no, page_size: 30 } });

export const fetchCurves = (room_id: string, layer_id: string, start?: number | null, stop?: number | null) =>
  request("getBarnChartData", {
    path: [room_id, layer_id],
    // The server spells the second key so.
    query: { start_drying_time: Utils.parseTime(start), end_dryingTime: Utils.parseTime(stop) },
  });

export const fetchDevicesForBarn = (farm_id: string | undefined, device_name: string) =>
  request("getDevicesForBarn", { path: [farm_id], query: { device_name } });

export const bindDevices = (layer_id: string, device_list: BarnDeviceRef[]) =>
  request("bindDeviceToBarnLayer", { body: { device_list, layer_id } });

export const beginBake = (room_id: BarnID, start_drying_time: number) =>
  request("barnBeginBake", { query: { room_id, start_drying_time } });

/** The layers' values become the run's entry in the log for good, so without any they are asked for once more. */
export async function stopBake(room_id: BarnID, stop_drying_time: number, held?: BarnLayerDataMap) {
  const values = held ?? (await fetchLayerData(room_id)).data ?? {};
  return request("barnStopBake", { body: { history_data: JSON.stringify(values), room_id, stop_drying_time } });
}
