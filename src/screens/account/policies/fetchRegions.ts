import { request, rowsOf } from "@/common";

/** The provinces that publish policies, without entries that could be neither read nor chosen. */
export async function fetchRegions() {
  const answer = await request("getPolicyRegionList");
  return { ...answer, data: rowsOf(answer.data).filter(({ regionId, regionName }) => regionId && regionName) };
}
