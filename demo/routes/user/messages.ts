import { numberIn } from "../../input";
import { page } from "../../reply";
import { type Call, route } from "../../route";

const LETTERS = 10;

const messagesOf = ({ world, user }: Call) => world.messages.filter(({ user_id }) => user_id === user.user_id);
const lettersTo = ({ world, user }: Call) => world.letters.filter(({ to }) => to === user.user_id);

export const messageRoutes = [
  route("GET /user/log/type/unread", (call) => {
    const unread: Record<number, number> = {};
    for (const { log_type, read } of [
      ...messagesOf(call),
      ...lettersTo(call).map(({ read }) => ({ log_type: LETTERS, read })),
    ])
      if (!read) unread[log_type] = (unread[log_type] ?? 0) + 1;
    return unread;
  }),

  route("GET /user/log/set/all/read", (call) => {
    for (const entry of [...messagesOf(call), ...lettersTo(call)]) entry.read = true;
  }),

  route("GET /user/log/list", (call) => {
    const category = numberIn(call.query, "log_type");
    const messages = messagesOf(call).filter(({ log_type }) => log_type === category);
    for (const message of messages) message.read = true;
    const rows = messages.map(({ id, operation_user_id, message, extra, collect_time }) => {
      const { nick_name, phone, head_picture } = call.world.users.get(operation_user_id) ?? {};
      return { id, operation_user_id, nick_name, phone, head_picture, message, extra, collect_time };
    });
    return page(rows, call.query);
  }),
];
