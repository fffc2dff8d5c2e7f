import { request } from "@/common";

export const fetchProfile = (userID: string) => request("getUserInfoById", { path: [userID] });

export const fetchSharedFarms = (target_user_id: string) =>
  request("getAllSharedFarmByUserId", { query: { target_user_id } });

/** All of them on one page. */
export async function fetchSharedDevices(userID: string, count: number | null | undefined) {
  const answer = await request("getAllSharedDevices", {
    path: [userID],
    query: { page_no: 0, page_size: count || 999 },
  });
  return { ...answer, data: answer.data?.data_list ?? [] };
}
