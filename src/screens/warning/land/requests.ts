import { request, Utils } from "@/common";
import type { PagedListRecord, RelatedUserRecord, WarningPushRecord, WarnRuleRecord } from "@/records";
import type { Draft } from "../rule";

/** The data types that a land's devices collect. */
export async function fetchLandDataTypes(landID: string) {
  const answer = await request<{ data_type: number }[]>("POST", "getLandCollectDataType", { body: [landID] });
  return { ...answer, data: Utils.rowsOf(answer.data).map(({ data_type }) => data_type) };
}

export const addLandRule = (body: Draft<WarnRuleRecord>) => request("POST", "addLandForewarning", { body });

export const alterLandRule = (body: Draft<WarnRuleRecord>) =>
  request("PUT", "alterLandForewarning", { path: [body.id], body });

export const deleteLandRule = (id?: string) => request("DELETE", "delLandForewarning", { path: [id] });

export const fetchStaff = (farm_id: string) =>
  request<RelatedUserRecord[]>("GET", "getFarmStaff", { query: { farm_id } });

export const fetchLatestPushes = (landID: string) =>
  request<WarningPushRecord[]>("GET", "getLatestWarningPush", { path: [landID] });

export const fetchPastPushes = (landID: string, page_no: number) =>
  request<PagedListRecord<WarningPushRecord>>("GET", "getHistoryWraningPush", {
    path: [landID],
    query: { page_no, page_size: 20 },
  });
