import type { ChannelMemberRecord, ChannelMessageRecord, ChannelRecord, PagedListRecord } from "@/records";
import { del, get, post, put } from "../endpoint";

/** Chat channels. */
export const messagePaths = {
  createChannel: post("/message/channel/create"),
  getChannels: get<PagedListRecord<ChannelRecord>>("/message/channel/channel/list/complex"),
  followChannel: post("/message/channel/enter"),
  topChannel: post("/message/channel/channel/top"),
  topChannelCancel: del("/message/channel/channel/top"),
  searchChannel: get<ChannelRecord[]>("/message/channel/channel/search"),
  // The server really wants the double slash.
  getChannelRecord: get<ChannelMessageRecord[]>("/message//channel/chat/record/listBySendTime"),
  getChannelMember: get<ChannelMemberRecord[]>("/message/channel/channel/member/list"),
  alterChannelName: put("/message/channel/channel/profile"),
};
