import { useState } from "react";
import { navigate, useAppEvent, usePagedList } from "@/common";
import { Page, PagedList, userName } from "@/components";
import type { PrivateLetterSessionRecord } from "@/records";
import { sessionAfter } from "./arrivals";
import { fetchSessions } from "./requests";
import { SessionItem } from "./SessionItem";

const keyOf = ({ session_id }: PrivateLetterSessionRecord) => String(session_id);

export function PrivateLetter() {
  const sessions = usePagedList(fetchSessions, { keyOf, live: true });
  // A letter may come twice: by the socket and by the push service.
  const [arrived] = useState(() => new Set<string>());

  useAppEvent("newPrivateLetter", (push) => {
    if (push.session_id == null || arrived.has(String(push.id))) return;
    if (push.id != null) arrived.add(String(push.id));
    sessions.putFirst(sessionAfter(push, sessions.rows));
  });

  const enterChatRoom = (session: PrivateLetterSessionRecord) => {
    const key = keyOf(session);
    sessions.update(key, { un_read_count: 0 });
    navigate("ChatRoom", {
      session_id: session.session_id,
      target_name: userName(session),
      target_user_id: String(session.user_id),
      callback: (content) => sessions.update(key, { content, create_at: null }),
    });
  };

  return (
    <Page title="私信">
      <PagedList
        list={sessions}
        pull={false}
        empty="还没有私信"
        endText={null}
        renderItem={(session) => <SessionItem session={session} onPress={() => enterChatRoom(session)} />}
      />
    </Page>
  );
}
