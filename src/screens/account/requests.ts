import { request } from "@/common";
import { currentUserId } from "@/store";

/** Changes the given fields of the user's profile; `header` is the address of their picture. */
export const alterProfile = (fields: { nick_name?: string; sex?: number; header?: string }) =>
  request("alterUserBaseInfo", { body: { ...fields, user_id: currentUserId() } });

/** Turns the notices of newly shared farms and devices on or off. */
export const saveSubscribed = (on: boolean) => (on ? request("subscribeKolmira") : request("unSubscribeKolmira"));
