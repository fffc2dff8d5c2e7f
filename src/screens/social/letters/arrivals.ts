// What a pushed letter becomes. In a push, `target_user_id` is the letter's author.
import type { PrivateLetterRecord, PrivateLetterSessionRecord, PushPayloadRecord } from "@/records";

const timeOf = (push: PushPayloadRecord) => Number(push.create_at) || null;

/** A room that knows no session yet takes what its partner writes. */
export const belongsToRoom = (push: PushPayloadRecord, room: { session_id?: string; target_user_id: string }) =>
  room.session_id
    ? String(push.session_id) === String(room.session_id)
    : String(push.target_user_id) === String(room.target_user_id);

export const letterOf = (push: PushPayloadRecord): PrivateLetterRecord => ({
  id: push.id,
  content: push.content,
  create_at: timeOf(push),
  f_user_id: push.target_user_id,
  f_nick_name: push.nick_name,
  f_header_picture: push.head_picture,
  parameter: push.parameter,
});

/** The letter's session as it is now; a new one, named after the author, where the list lacks it. */
export function sessionAfter(
  push: PushPayloadRecord,
  sessions: readonly PrivateLetterSessionRecord[],
): PrivateLetterSessionRecord {
  const session_id = String(push.session_id);
  const session = sessions.find((listed) => String(listed.session_id) === session_id) ?? {
    session_id,
    user_id: String(push.target_user_id),
    nick_name: push.nick_name,
    head_picture: push.head_picture,
  };
  const un_read_count = (Number(session.un_read_count) || 0) + 1;
  return { ...session, content: push.content, create_at: timeOf(push), un_read_count };
}
