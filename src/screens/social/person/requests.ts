import { request } from "@/common";
import type { DeviceRecord, FarmRecord, PagedListRecord, PublicProfileRecord } from "@/records";

export const fetchProfile = (userID: string) =>
  request<PublicProfileRecord>("GET", "getUserInfoById", { path: [userID] });

export const fetchSharedFarms = (target_user_id: string) =>
  request<FarmRecord[]>("GET", "getAllSharedFarmByUserId", { query: { target_user_id } });

/** All of them on one page. */
export async function fetchSharedDevices(userID: string, count: number | null | undefined) {
  const answer = await request<PagedListRecord<DeviceRecord>>("GET", "getAllSharedDevices", {
    path: [userID],
    query: { page_no: 0, page_size: count || 999 },
  });
  return { ...answer, data: answer.data?.data_list ?? [] };
}
