import type { Demo } from "../../demo";
import { fieldsOf, writtenText } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Letter } from "../../world/letters";
import { NEIGHBOUR, type User } from "../../world/users";

const PRIVATE_LETTER = 9;

const concerns = (userId: string) => (letter: Letter) => letter.from === userId || letter.to === userId;

/** Newest first. */
const lettersOf = ({ world, user }: Call) => world.letters.filter(concerns(user.user_id)).reverse();

/** Stores a letter and pushes it to its receiver. */
function deliver(demo: Demo, { user_id: from, nick_name, head_picture }: User, to: string, content: string) {
  const { world } = demo;
  const session_id = world.letters.filter(concerns(from)).find(concerns(to))?.session_id ?? world.newId("S");
  const letter = { id: world.newId("M"), session_id, content, create_at: Math.floor(demo.now() / 1000) };
  world.letters.push({ ...letter, from, to, read: false });
  const payload = { code: PRIVATE_LETTER, ...letter, target_user_id: from, nick_name, head_picture };
  demo.sockets.push(to, payload, `${nick_name ?? "私信"}：${content}`);
  return letter;
}

export const letterRoutes = [
  route("GET /user/letter/chat/list", (call) => {
    const { world, user } = call;
    const sessions = new Map<string, { un_read_count: number }>();
    for (const { session_id, from, to, content, create_at, read } of lettersOf(call)) {
      const { user_id, nick_name, head_picture } = world.user(from === user.user_id ? to : from);
      const first = { session_id, user_id, nick_name, head_picture, content, create_at, un_read_count: 0 };
      const session = sessions.get(session_id) ?? first;
      if (to === user.user_id && !read) session.un_read_count += 1;
      sessions.set(session_id, session);
    }
    return page([...sessions.values()], call.query);
  }),

  route("GET /user/letter/chat/detail/:session_id", (call) => {
    const { world, user, params, query } = call;
    const letters = lettersOf(call).filter(({ session_id }) => session_id === params.session_id);
    if (letters.length === 0) refuse(404, "会话不存在");
    for (const letter of letters) if (letter.to === user.user_id) letter.read = true;

    const older = letters.filter(({ create_at }) => create_at < Number(query.get("create_at") ?? Infinity));
    // The next page begins before this one's last second, so a page never ends within a second.
    const until = page(older, query).data_list.at(-1)?.create_at ?? 0;
    return older
      .filter(({ create_at }) => create_at >= until)
      .map(({ id, session_id, from, content, parameter, create_at }) => {
        const { nick_name: f_nick_name, head_picture: f_header_picture } = world.user(from);
        return { id, session_id, content, parameter, create_at, f_user_id: from, f_nick_name, f_header_picture };
      });
  }),

  route("POST /user/letter/v2/:user_id", ({ demo, world, user, params, body }) => {
    const partner = world.user(params.user_id);
    if (partner === user) refuse(400, "不能给自己发私信");
    const { id, content } = deliver(demo, user, partner.user_id, writtenText(fieldsOf<Letter>(body).content));
    if (partner.user_id === NEIGHBOUR) demo.later(() => deliver(demo, partner, user.user_id, `收到：${content}`));
    return { id, content };
  }),
];
