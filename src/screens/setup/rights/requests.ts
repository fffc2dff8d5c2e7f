import { fetchRelatedUsers, request } from "@/common";
import type { DeviceRef } from "@/records";

const AUTHORISED = 2;
const RELATION_EXISTS = 2003;

export const fetchAuthorisedUsers = (device_id: string) => fetchRelatedUsers(device_id, AUTHORISED);

/** Whoever has to do with the device already, as a follower for one, has that relation changed instead. */
export async function grantRight({ device_id, device_type }: DeviceRef, user_id: string) {
  const path = [user_id, device_id, device_type, AUTHORISED];
  const created = await request("createRelationshipOfUserAndDevice", { path });
  return created.code === RELATION_EXISTS ? request("alterRelationshipOfUserAndDevice", { path }) : created;
}

export const revokeRight = ({ device_id, device_type }: DeviceRef, user_id: string) =>
  request("delDeviceAuthUser", { path: [device_id, device_type, user_id] });
