import type { UnreadCountsRecord } from "@/records";
import { setMessageFlag, store } from "@/store";
import { request } from "./request";

/** How many messages of each category the user has not read. */
export async function fetchUnreadCounts() {
  const answer = await request("getMessageToUser");
  return { ...answer, data: answer.data ?? {} };
}

/** Whether any category holds an unread message. */
export const hasMessageNotRead = (counts: UnreadCountsRecord) =>
  Object.values(counts).some((count) => Number(count) > 0);

/** Asks whether any message is unread and stores the answer as `hasNewMessage`; a failure changes nothing. */
export async function refreshUnreadFlag(): Promise<void> {
  const { code, data } = await fetchUnreadCounts();
  if (code === 200) store.dispatch(setMessageFlag(hasMessageNotRead(data)));
}
