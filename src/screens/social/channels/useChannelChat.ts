import { useEffect, useRef } from "react";
import { message as note, SocketServices, Utils, useChat } from "@/common";
import type { ChannelMessageContent, ChannelMessageRecord, ChatInputRecord } from "@/records";
import { useAppSelector } from "@/store";
import { fetchHistory } from "./requests";
import { useServerMessages } from "./useServerMessages";

const ANNOUNCE_AFTER = 300;

/** A message; or, with `notice`, a line that says who came or left. */
export interface ChannelRoomEntry extends ChannelMessageRecord {
  notice?: string;
  /** Of the user's own: the socket has taken it and its echo is awaited, or the socket has refused it. */
  state?: "sending" | "failed";
  /** It came over the socket, and the server has told its `lastSendTime`. */
  live?: boolean;
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** A channel's history, what is said there while the room is open, and the user's own part in it. */
export function useChannelChat(channelId: string) {
  const { user_id: userId, nick_name: userName, head_picture: avatar } = useAppSelector((state) => state.userInfo);
  const chat = useChat<ChannelRoomEntry>((before) => fetchHistory(channelId, before ?? nowInSeconds()), {
    timeOf: (entry) => entry.sendTime,
  });
  const sent = useRef(0);

  // Also for a room that is closed again at once.
  useEffect(() => {
    setTimeout(() => SocketServices.send("CU001", { userId, channelId }), ANNOUNCE_AFTER);
  }, [userId, channelId]);

  const isOwn = (entry: ChannelMessageRecord) => [entry.userId, entry.sender_id].map(String).includes(String(userId));

  /** Numbers start anew with each visit and on each phone, so only a message that still waits can be meant. */
  const settle = ({ randomNum }: ChannelMessageRecord) =>
    chat.updateNewest((entry) => entry.state === "sending" && entry.randomNum === randomNum, { state: undefined });

  useServerMessages((type, message) => {
    if (!("channelId" in message) || message.channelId !== String(channelId)) return;
    if (type === "CU001") chat.add({ notice: `${message.userName} 进入频道` });
    if (type === "CU003") chat.add({ notice: `${message.userName} 退出频道` });
    if (type === "CU002" && !(isOwn(message) && settle(message))) chat.add({ ...message, live: true });
  });

  const send = (content: string, randomNum: number) => {
    const state = SocketServices.send("CU002", { userId, channelId, content, randomNum }) ? "sending" : "failed";
    chat.add({ userId, userName, avatar, content, randomNum, state, sendTime: nowInSeconds() });
  };

  const say = ({ type, content }: ChannelMessageContent) => send(JSON.stringify({ type, content }), ++sent.current);

  const sendPicture = async (path: string) => {
    note("图片发送中...");
    const stored = await Utils.uploadToAliyunOSS(path);
    if (stored.code === 200) say({ type: "image", content: stored.data });
    else note("图片发送失败!");
  };

  const submit = (input: ChatInputRecord) => {
    if (input.type === "image") void sendPicture(input.content);
    else if (input.content) say(input);
  };

  const resend = ({ content, randomNum = 0 }: ChannelRoomEntry) => send(content ?? "", randomNum);

  return { chat, isOwn, submit, resend };
}
