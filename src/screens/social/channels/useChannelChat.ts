import { useEffect, useRef } from "react";
import { message as note, SocketServices, serverNow, Utils, useChat, writeOrAsk } from "@/common";
import { raiseShield } from "@/components";
import type { ChannelMessageContent, ChannelMessageRecord, ChatInputRecord } from "@/records";
import { useAppSelector } from "@/store";
import { fetchHistory } from "./requests";
import { useServerMessages } from "./useServerMessages";

const ANNOUNCE_AFTER = 300;
const ECHO_TIMEOUT = 20_000;

/** A message; or, with `notice`, a line that says who came or left. */
export interface ChannelRoomEntry extends ChannelMessageRecord {
  notice?: string;
  /**
   * Of the user's own: a photo is still being stored; or the socket has taken it and its echo is awaited or overdue; or
   * the socket has refused it.
   */
  state?: "uploading" | "sending" | "overdue" | "failed";
  /** It came over the socket, and the server has told its `lastSendTime`. */
  live?: boolean;
}

const nowInSeconds = () => Math.floor(serverNow() / 1000);
/** The history ends before the second that it is asked for, and the server's clock is known only to a second or so. */
const afterNewest = () => nowInSeconds() + 60;

const contentText = (type: ChannelMessageContent["type"], content: string) => JSON.stringify({ type, content });
const senderOf = ({ userId, sender_id }: ChannelMessageRecord) => String(userId ?? sender_id);
const awaitsEcho = ({ state }: ChannelRoomEntry) => state === "sending" || state === "overdue";

/** Messages have no ids, and one that awaits its echo has no time of the server's yet. */
const isSame = (shown: ChannelRoomEntry, fetched: ChannelMessageRecord) =>
  senderOf(shown) === senderOf(fetched) &&
  shown.content === fetched.content &&
  (awaitsEcho(shown)
    ? Number(fetched.sendTime) >= Number(shown.sendTime) - 1
    : !shown.state && shown.sendTime === fetched.sendTime);

/** A channel's history, what is said there while the room is open, and the user's own part in it. */
export function useChannelChat(channelId: string) {
  const { user_id: userId, nick_name: userName, head_picture: avatar } = useAppSelector((state) => state.userInfo);
  const chat = useChat<ChannelRoomEntry>((before) => fetchHistory(channelId, before ?? afterNewest()), {
    timeOf: (entry) => entry.sendTime,
    isSame,
    isUnsent: (entry) => entry.state !== undefined,
  });
  const sent = useRef(0);

  // Also for a room that is closed again at once.
  useEffect(() => {
    setTimeout(() => SocketServices.send("CU001", { userId, channelId }), ANNOUNCE_AFTER);
  }, [userId, channelId]);

  const isOwn = (entry: ChannelMessageRecord) => [entry.userId, entry.sender_id].map(String).includes(String(userId));

  const hear = (message: ChannelMessageRecord) => {
    const heard = { ...message, state: undefined, live: true };
    // Numbers start anew with each visit and on each phone, so only a message that still waits can be meant.
    const isEchoed = (entry: ChannelRoomEntry) =>
      isOwn(message) && awaitsEcho(entry) && entry.randomNum === message.randomNum;
    const cameInHistory = (entry: ChannelRoomEntry) => !entry.live && !entry.state && isSame(entry, message);
    if (!chat.updateNewest((entry) => isEchoed(entry) || cameInHistory(entry), heard)) chat.add(heard);
  };

  useServerMessages((type, message) => {
    if (!("channelId" in message) || message.channelId !== String(channelId)) return;
    if (type === "CU001") chat.add({ notice: `${message.userName} 进入频道` });
    if (type === "CU003") chat.add({ notice: `${message.userName} 退出频道` });
    if (type === "CU002") hear(message);
  });

  const entryOf = (
    content: string,
    state: ChannelRoomEntry["state"],
    randomNum?: number,
    sendTime: ChannelRoomEntry["sendTime"] = nowInSeconds(),
  ): ChannelRoomEntry => ({ userId, userName, avatar, content, randomNum, state, sendTime });

  /** It goes to the end, also when it comes `instead` of an entry further up. */
  const send = (content: string, randomNum: number, instead?: ChannelRoomEntry) => {
    const isTaken = SocketServices.send("CU002", { userId, channelId, content, randomNum });
    // One that had no echo may have arrived all the same. The history tells, by the time of the first try.
    const tried = instead?.state === "overdue" ? instead : undefined;
    const state = isTaken ? "sending" : (tried?.state ?? "failed");
    const entry = entryOf(content, state, randomNum, tried?.sendTime);
    chat.add(entry, instead);
    // A half-open socket takes everything and delivers nothing.
    const giveUp = () => chat.updateNewest((shown) => shown === entry, { state: "overdue" });
    if (state === "sending") setTimeout(giveUp, ECHO_TIMEOUT);
  };

  const sendPicture = async (path: string) => {
    note("图片发送中...");
    const onItsWay = entryOf(contentText("image", path), "uploading");
    chat.add(onItsWay);
    const onRefused = () => note("图片发送失败!");
    const stored = await writeOrAsk(() => Utils.uploadToAliyunOSS(path), { cover: false, onRefused });
    if (stored) send(contentText("image", stored.data), ++sent.current, onItsWay);
    else chat.remove((shown) => shown === onItsWay);
  };

  const submit = ({ type, content }: ChatInputRecord) => {
    if (type === "image") void sendPicture(content);
    else if (content) send(contentText(type, content), ++sent.current);
  };

  /** The old entry goes: it would still offer to be sent, and the next press would say it twice. */
  const resend = (entry: ChannelRoomEntry) => {
    raiseShield();
    send(entry.content ?? "", entry.randomNum ?? 0, entry);
  };

  return { chat, isOwn, submit, resend };
}
