import { request, rowsOf } from "@/common";
import type { DeviceRef, FanRecord, RelatedUserRecord, ResultRecord, RoomUserInfo } from "@/records";
import { fetchMembers } from "../channels/requests";

export type ContactSource =
  | ({ type: "device_fans" } & DeviceRef)
  | { type: "farm_fans"; farm_id: string }
  | { type: "watchers"; list: RoomUserInfo[] }
  | { type: "channel_members"; channelId: string };

const FOLLOWS = 0;

async function fetchListed(source: ContactSource): Promise<ResultRecord<FanRecord[]>> {
  switch (source.type) {
    case "farm_fans":
      return request("getFansOfFarm", { path: [source.farm_id] });
    case "device_fans":
      return request("getFansOfDevice", { path: [source.device_id] });
    case "channel_members":
      return fetchMembers(source.channelId);
    case "watchers": {
      const data = rowsOf(source.list).map(({ userId, nickName, userHeaderImage }) => ({
        user_id: userId,
        nick_name: nickName,
        head_picture: userHeaderImage,
      }));
      return { code: 200, data };
    }
  }
}

/** An answer that is no list says nothing of who is listed: the `known` users stay. */
export async function fetchContacts(
  source: ContactSource,
  known: RelatedUserRecord[],
): Promise<ResultRecord<RelatedUserRecord[]>> {
  const answer = await fetchListed(source);
  if (!Array.isArray(answer.data)) return { ...answer, data: known };
  const data = rowsOf(answer.data).map((user) => ({
    user_id: user.user_id,
    nick_name: user.user_name ?? user.nick_name,
    head_picture: user.avatar ?? user.head_picture,
  }));
  return { ...answer, data };
}

export const inviteToFollow = (phone: string, { device_id, device_type }: DeviceRef) =>
  request("inviteToConcern", { path: [phone, device_id, device_type, FOLLOWS] });
