import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import type { WebSocket } from "ws";
import type { Demo } from "../demo";
import type { Line } from ".";
import { channelHandlers } from "./channels";
import { type Frame, readFrame, writeFrame } from "./frames";
import type { Handler } from "./handler";
import { leaveRoom, roomHandlers } from "./rooms";

/** What each frame of the app does. */
const handlers: Record<string, Handler> = {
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

function answersTo(demo: Demo, line: Line, { type, message }: Frame): Frame[] {
  const answer = Object.hasOwn(handlers, type) ? handlers[type]?.(demo, line, message) : undefined;
  return answer ? [{ type, message: answer }] : [];
}

function serve(demo: Demo, socket: WebSocket) {
  const { connections } = demo.sockets;
  const line = demo.sockets.newLine(null, demo.now());
  connections.set(line, socket);
  socket.on("close", () => connections.delete(line) && leaveRoom(demo, line));
  socket.on("error", () => socket.terminate());
  socket.on("message", (bytes: Buffer) => {
    const frame = readFrame(bytes);
    // Frames still under way when a reset closed the line belong to the old world.
    if (!frame || !connections.has(line)) return;
    const path = `/socket/${frame.type}`;
    demo.control.record({ method: "FRAME", path, query: {}, headers: {}, body: frame.message, user_id: line.user_id });
    for (const answer of answersTo(demo, line, frame)) socket.send(writeFrame(answer));
  });
}

export function acceptSocket(demo: Demo, request: IncomingMessage, stream: Duplex, head: Buffer) {
  if (request.url !== "/socket" || demo.control.state.sockets === "refuse") stream.destroy();
  else demo.sockets.server.handleUpgrade(request, stream, head, (socket) => serve(demo, socket));
}

/** Handles a frame as if this user's phone had sent it, and gives what that phone would get back. */
export function actAs(demo: Demo, userId: string, { type, message }: Frame) {
  return answersTo(demo, demo.sockets.newLine(userId, demo.now()), { type, message: { ...message, userId } });
}
