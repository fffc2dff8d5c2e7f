import { request, rowsOf } from "@/common";
import type { WarnRuleRecord } from "@/records";
import type { Draft } from "../rule";

/** The data types that a land's devices collect. */
export async function fetchLandDataTypes(landID: string) {
  const answer = await request("getLandCollectDataType", { body: [landID] });
  return { ...answer, data: rowsOf(answer.data).map(({ data_type }) => data_type) };
}

/** The rules of a land, which are one at most. */
export async function fetchLandRules(landID: string) {
  const answer = await request("getLandForewarning", { path: [landID] });
  return { ...answer, data: answer.data ? [answer.data] : [] };
}

export const addLandRule = (body: Draft<WarnRuleRecord>) => request("addLandForewarning", { body });

export const alterLandRule = (body: Draft<WarnRuleRecord>) =>
  request("alterLandForewarning", { path: [body.id], body });

export const deleteLandRule = (id?: string) => request("delLandForewarning", { path: [id] });

export const fetchStaff = (farm_id: string) => request("getFarmStaff", { query: { farm_id } });

export const fetchLatestPushes = (landID: string) => request("getLatestWarningPush", { path: [landID] });

export const fetchPastPushes = (landID: string, page_no: number) =>
  request("getHistoryWraningPush", { path: [landID], query: { page_no, page_size: 20 } });
