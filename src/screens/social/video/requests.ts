import { request } from "@/common";
import type { DanmuRecord, LiveVideoRecord, PagedListRecord } from "@/records";

export const fetchDanmu = (device_id?: string, live_id?: string) =>
  request<DanmuRecord[]>("GET", "getDanmu", { path: [device_id, live_id] });

export const fetchRecordings = (device_id: string, page_no: number) =>
  request<PagedListRecord<LiveVideoRecord>>("GET", "getRecordVideo", {
    path: [device_id],
    query: { page_no, page_size: 30 },
  });

export const deleteRecordings = (device_id: string, ids: string[]) =>
  request("DELETE", "batchDelRecordVideo", { path: [device_id], body: ids });
