import type { Demo } from "./demo";
import type { User } from "./world/users";

/** What a user can be told of: its push code, and the category of the message centre that keeps it. */
const KINDS = {
  farmFollow: [18, 1],
  deviceFollow: [20, 1],
  farmLike: [10, 2],
  farmCommentLike: [11, 2],
  deviceLike: [5, 2],
  deviceCommentLike: [7, 2],
  farmComment: [13, 3],
  farmReply: [12, 3],
  deviceComment: [6, 3],
  deviceReply: [8, 3],
  landWarning: [4, 7],
  deviceWarning: [42, 8],
  task: [50, 13],
} as const;

export interface News {
  kind: keyof typeof KINDS;
  /** Who caused it; the system, when left out. */
  from?: User;
  message: string;
  /** The ids that lead to what it is about. */
  about?: object;
}

/** Puts a message into these users' message centres and sends them a notice. Tells how many connections got it. */
export function tell(demo: Demo, userIds: (string | null)[], { kind, from, message, about }: News) {
  const { world } = demo;
  const [code, log_type] = KINDS[kind];
  const entry = {
    log_type,
    operation_user_id: from?.user_id ?? "system",
    message,
    extra: JSON.stringify({ code: String(code), ...about }),
    collect_time: Math.floor(demo.now() / 1000),
  };
  const alert = from ? `${from.nick_name ?? "有人"}${message}` : message;

  let sent = 0;
  for (const user_id of new Set(userIds)) {
    if (user_id === null || user_id === from?.user_id) continue;
    world.messages.unshift({ id: world.newId("E"), user_id, ...entry, read: false });
    sent += demo.sockets.push(user_id, { code, ...about, target_user_id: user_id }, alert);
  }
  return sent;
}
