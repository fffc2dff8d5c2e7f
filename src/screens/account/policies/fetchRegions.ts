import { request, Utils } from "@/common";

/** The provinces that publish policies, without entries that could be neither read nor chosen. */
export async function fetchRegions() {
  const answer = await request("getPolicyRegionList");
  return { ...answer, data: Utils.rowsOf(answer.data).filter(({ regionId, regionName }) => regionId && regionName) };
}
