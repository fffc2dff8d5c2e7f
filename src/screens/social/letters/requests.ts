import { request } from "@/common";
import type { PagedListRecord, PrivateLetterRecord, PrivateLetterSessionRecord } from "@/records";

export const fetchSessions = (page_no: number) =>
  request<PagedListRecord<PrivateLetterSessionRecord>>("GET", "getSessionList", { query: { page_no, page_size: 50 } });

/** The letters written before that time, newest first. The server then counts the session as read. */
export const fetchLetters = (sessionID: string | undefined, before: number | undefined) =>
  request<PrivateLetterRecord[]>("GET", "getSessionDetail", {
    path: [sessionID],
    query: { page_size: 10, create_at: before },
  });

export const sendLetter = (userID: string, content: string) =>
  request<Pick<PrivateLetterRecord, "id" | "content">>("POST", "sendPrivateLetter", {
    path: [userID],
    body: { content },
  });
