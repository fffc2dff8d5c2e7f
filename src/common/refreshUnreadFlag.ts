import { setMessageFlag, store } from "@/store";
import { request } from "./request";

/** Asks whether any message is unread and stores the answer as `hasNewMessage`; a failure changes nothing. */
export async function refreshUnreadFlag(): Promise<void> {
  const { code, data } = await request<Record<string, number>>("GET", "getMessageToUser");
  if (code !== 200) return;
  store.dispatch(setMessageFlag(Object.values(data ?? {}).some((count) => count > 0)));
}
