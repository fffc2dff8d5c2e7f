import type { Demo } from "../server";
import type { Line } from ".";
import type { Frame } from "./frames";

type Message = Frame["message"];

/** What each frame of the app does. What a handler returns goes back to the sender under the same type. */
export const handlers: Record<string, (demo: Demo, line: Line, message: Message) => Message | undefined> = {
  S10001: function heartbeat(demo) {
    return { serverTime: Math.floor(demo.now() / 1000) };
  },

  S10003: function logIn({ world, control }, line, { userId, token }) {
    const user = world.users.get(String(userId));
    if (!user || user.token !== token || control.state.sockets !== "open") return { status: 0 };
    line.user_id = user.user_id;
    return { status: 1 };
  },
};
