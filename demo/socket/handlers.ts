import type { Demo } from "../server";
import type { Line } from ".";
import { channelHandlers } from "./channels";
import type { Frame } from "./frames";
import { roomHandlers } from "./rooms";

type Message = Frame["message"];

/** What it returns goes back to the sender under the same type. */
export type Handler = (demo: Demo, line: Line, message: Message) => Message | undefined;

/** What each frame of the app does. */
export const handlers: Record<string, Handler> = {
  ...roomHandlers,
  ...channelHandlers,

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
