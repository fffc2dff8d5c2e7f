import { askUntilAnswered, request } from "@/common";
import type { ResultRecord, UserInfoRecord } from "@/records";
import { currentUserId, dispatchAndSave, updateUserInfo } from "@/store";
import { alterProfile } from "../requests";

type ProfileChange = { head_picture: string } | { nick_name: string } | { sex: number };

/** Takes a change that the server has accepted into the store, and writes it at once. */
export function keepUserInfo(change: Partial<UserInfoRecord>): void {
  void dispatchAndSave(updateUserInfo(change));
}

async function fetchOwnProfile() {
  const { data, ...answer } = await request("getUserInfoById", { path: [currentUserId()] });
  const { nick_name, sex, head_picture } = data ?? {};
  return {
    ...answer,
    data: { ...(nick_name && { nick_name }), ...(sex != null && { sex }), ...(head_picture && { head_picture }) },
  };
}

/** Sends one changed field of the profile; the store follows only when the server agrees. */
export async function saveProfile(change: ProfileChange): Promise<ResultRecord> {
  const field = "head_picture" in change ? { header: change.head_picture } : change;
  const answer = await alterProfile(field);
  if (answer.code === 200) keepUserInfo(change);
  // Without an answer the server may have taken it over. It tells of the user what it tells everybody of them.
  else if (answer.code < 0) askUntilAnswered(fetchOwnProfile, keepUserInfo);
  return answer;
}
