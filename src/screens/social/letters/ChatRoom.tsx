import { useRef, useState } from "react";
import { Constants, rowsOf, serverNow, toast, useAppEvent, useChat, useOnceInDoubt, useParams, write } from "@/common";
import { Page } from "@/components";
import { ChatInputer, type ChatInputerHandle, ChatList } from "@/components/conversation";
import type { PrivateLetterRecord, PrivateLetterSessionRecord } from "@/records";
import { useAppSelector } from "@/store";
import { belongsToRoom, letterOf } from "./arrivals";
import { Message } from "./Message";
import { fetchLetters, fetchSessions, sendLetter } from "./requests";

const sessionWith = (userID: string, sessions: readonly PrivateLetterSessionRecord[]) =>
  rowsOf(sessions).find(({ user_id }) => String(user_id) === String(userID))?.session_id;

export function ChatRoom() {
  const room = useParams("ChatRoom");
  const { target_user_id } = room;
  // The first letter makes a session, also when its answer was lost.
  const [made, setMade] = useState<string>();
  const session_id = room.session_id ?? made;
  useOnceInDoubt(
    () => fetchSessions(0),
    ({ data_list }) => setMade(sessionWith(target_user_id, data_list)),
    { enabled: !session_id },
  );
  const me = useAppSelector((state) => state.userInfo);
  const bar = useRef<ChatInputerHandle>(null);
  const chat = useChat<PrivateLetterRecord>((before) => fetchLetters(session_id, before), {
    timeOf: (letter) => letter.create_at,
    keyOf: (letter) => letter.id,
    query: session_id,
    enabled: Boolean(session_id),
  });
  useAppEvent(
    "newPrivateLetter",
    (push) => belongsToRoom(push, { session_id, target_user_id }) && chat.add(letterOf(push)),
  );

  const isOwn = (letter: PrivateLetterRecord) => String(letter.f_user_id) === String(me.user_id);

  const hasArrived = (text: string, since: number) =>
    chat.entries.some(
      ({ message }) => isOwn(message) && message.content === text && Number(message.create_at) >= since,
    );

  const onSend = async (text: string) => {
    if (text.length > Constants.MAX_WRITTEN_LENGTH) {
      toast("消息内容不能超过150字");
      return false;
    }
    const sent = await write(sendLetter(target_user_id, text), { cover: false });
    if (!sent) return false;
    const content = sent.data?.content ?? text;
    const author = { f_user_id: me.user_id, f_nick_name: me.nick_name, f_header_picture: me.head_picture };
    chat.add({ ...author, id: sent.data?.id, content, create_at: Math.floor(serverNow() / 1000) });
    room.callback?.(content);
    return true;
  };

  return (
    <Page title={room.target_name}>
      <ChatList
        chat={chat}
        isOwn={isOwn}
        onDrag={() => bar.current?.hideEmojiPicker()}
        renderItem={(letter, older) => <Message letter={letter} older={older} own={isOwn(letter)} />}
      />
      <ChatInputer ref={bar} onSend={onSend} hasArrived={hasArrived} />
    </Page>
  );
}
