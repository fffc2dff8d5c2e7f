import { request } from "@/common";

export const fetchSessions = (page_no: number) => request("getSessionList", { query: { page_no, page_size: 50 } });

/** The letters written before that time, newest first. The server then counts the session as read. */
export const fetchLetters = (sessionID: string | undefined, before: number | undefined) =>
  request("getSessionDetail", { path: [sessionID], query: { page_size: 10, create_at: before } });

export const sendLetter = (userID: string, content: string) =>
  request("sendPrivateLetter", { path: [userID], body: { content } });
