import { request, rowsOf } from "@/common";
import type { ChannelRecord } from "@/records";

const isSystem = (channel: ChannelRecord) => Number(channel.is_sys_default === 1);

/** All the user's channels, those of the system first. */
export async function fetchChannels() {
  const answer = await request("getChannels", { query: { page_no: 0, page_size: 9999 } });
  const channels = rowsOf(answer.data?.data_list).map((row) => ({ ...row, name: row.name || "未命名频道" }));
  return { ...answer, data: channels.sort((a, b) => isSystem(b) - isSystem(a)) };
}

export const searchChannels = (search_str: string) => request("searchChannel", { query: { search_str } });

export const createChannel = (name?: string) => request("createChannel", { body: { name } });

export const joinChannel = (id: string) => request("followChannel", { path: [id], body: {} });

export const renameChannel = (id: string, name: string) => request("alterChannelName", { path: [id], body: { name } });

export const pinChannel = (id: string, pinned: boolean) =>
  pinned ? request("topChannel", { path: [id] }) : request("topChannelCancel", { path: [id] });

export const fetchMembers = (id: string) => request("getChannelMember", { path: [id] });

/** The messages before a moment in epoch seconds, newest first. */
export const fetchHistory = (id: string, send_time: number) =>
  request("getChannelRecord", { path: [id], query: { send_time, limit: 50 } });
