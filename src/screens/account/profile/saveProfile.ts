import type { ResultRecord, UserInfoRecord } from "@/records";
import { dispatchAndSave, updateUserInfo } from "@/store";
import { alterProfile } from "../requests";

type ProfileChange = { head_picture: string } | { nick_name: string } | { sex: number };

/** Takes a change that the server has accepted into the store, and writes it at once. */
export function keepUserInfo(change: Partial<UserInfoRecord>): void {
  void dispatchAndSave(updateUserInfo(change));
}

/** Sends one changed field of the profile; the store follows only when the server agrees. */
export async function saveProfile(change: ProfileChange): Promise<ResultRecord> {
  const field = "head_picture" in change ? { header: change.head_picture } : change;
  const answer = await alterProfile(field);
  if (answer.code === 200) keepUserInfo(change);
  return answer;
}
