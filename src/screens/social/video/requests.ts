import { request } from "@/common";

export const fetchDanmu = (device_id?: string, live_id?: string) => request("getDanmu", { path: [device_id, live_id] });

export const fetchRecordings = (device_id: string, page_no: number) =>
  request("getRecordVideo", { path: [device_id], query: { page_no, page_size: 30 } });

export const deleteRecordings = (device_id: string, ids: string[]) =>
  request("batchDelRecordVideo", { path: [device_id], body: ids });
