import { request, Utils } from "@/common";
import type { PolicyRegionRecord } from "@/records";

/** The provinces that publish policies, without entries that could be neither read nor chosen. */
export async function fetchRegions() {
  const answer = await request<PolicyRegionRecord[]>("GET", "getPolicyRegionList");
  return { ...answer, data: Utils.rowsOf(answer.data).filter(({ regionId, regionName }) => regionId && regionName) };
}
