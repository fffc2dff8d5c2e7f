import { useEffect, useEffectEvent, useState } from "react";
import {
  confirmRemoval,
  navigate,
  SocketServices,
  toast,
  useAppEvent,
  usePagedList,
  useReturn,
  write,
  writeOrAsk,
} from "@/common";
import type { ChannelRecord } from "@/records";
import { currentUserId } from "@/store";
import { CREATOR, MEMBER } from "./owner";
import { createChannel, fetchChannels, pinChannel } from "./requests";
import { updateOpenChannel } from "./updateOpenChannel";
import { useServerMessages } from "./useServerMessages";

export interface ListedChannel extends ChannelRecord {
  /** The server has been told to delete it, or that the user leaves it. The next load shows what came of that. */
  deleting?: boolean;
}

/** The user's channels, kept up to date by the socket, and what the user can do to them. */
export function useChannels() {
  const list = usePagedList<ListedChannel>(fetchChannels, { keyOf: (channel) => channel.id, live: true });

  useAppEvent("update_channel_list", list.reload);
  useServerMessages((type, message) => {
    if (type === "CU003" || type === "CU004") void list.reload();
    if (type !== "CU002") return;
    const { channelId, content, userId, userName, sendTime } = message;
    const unread_count = userId === String(currentUserId()) ? 0 : 1;
    list.update(channelId, { content, nick_name: userName, send_time: sendTime, unread_count });
  });

  // Only the list hears what came of a pin or a new name whose answer was lost.
  const [enteredID, setEnteredID] = useState<string>();
  const entered = list.rows.find(({ id }) => id === enteredID);
  const passOn = useEffectEvent(() => entered && updateOpenChannel(entered));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the screens above show nothing else of it
  useEffect(() => passOn(), [entered?.name, entered?.is_top]);

  // What was said while the room stood open has been read there, and the server may have counted it as unread.
  useReturn(() => {
    if (enteredID) list.update(enteredID, { unread_count: 0 });
    setEnteredID(undefined);
  });

  const enter = (channel: ListedChannel) => {
    setEnteredID(channel.id);
    navigate("ChannelRoom", { channel });
  };

  const create = async (name?: string) =>
    (await writeOrAsk(() => createChannel(name), { message: "创建成功" })) && list.reload();

  const togglePin = async ({ id, is_top }: ListedChannel) => {
    if (await write(pinChannel(id, !is_top))) await list.reload();
  };

  /** The creator deletes it for everybody; a member only leaves. */
  const remove = async ({ id, name, owner, deleting }: ListedChannel) => {
    if (deleting || !(await confirmRemoval(`是否${owner === CREATOR ? "删除" : "退出"}「${name}」频道?`))) return;
    if (owner !== CREATOR && owner !== MEMBER) return;
    const sent = SocketServices.send(owner === CREATOR ? "CU004" : "CU003", { userId: currentUserId(), channelId: id });
    if (sent) list.update(id, { deleting: true });
    else toast("连接已断开，请稍后重试");
  };

  return { list, enter, create, togglePin, remove };
}
