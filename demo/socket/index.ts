import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { type WebSocket, WebSocketServer } from "ws";
import { isObject } from "../input";
import type { Demo } from "../server";
import { type Frame, readFrame, writeFrame } from "./frames";
import { handlers } from "./handlers";
import { leaveRoom } from "./rooms";

/** One connection. */
export interface Line {
  n: number;
  /** Null until it has logged in. */
  user_id: string | null;
  /** Its live room; null for the app-wide connection. */
  room: string | null;
  since: number;
}

const SERVICE_RESTART = 1012;

export class Sockets {
  private readonly server = new WebSocketServer({ noServer: true });
  private readonly connections = new Map<Line, WebSocket>();
  private serial = 0;

  constructor(private readonly demo: Demo) {}

  get lines() {
    return [...this.connections.keys()];
  }

  accept(request: IncomingMessage, stream: Duplex, head: Buffer) {
    if (request.url !== "/socket" || this.demo.control.state.sockets === "refuse") stream.destroy();
    else this.server.handleUpgrade(request, stream, head, (socket) => this.serve(socket));
  }

  /** Closes the connections of one user or of everybody, and tells how many. */
  close(userId: string | null = null) {
    const closing = this.lines.filter((line) => userId === null || line.user_id === userId);
    for (const line of closing) {
      this.connections.get(line)?.close(SERVICE_RESTART);
      this.connections.delete(line);
    }
    return closing.length;
  }

  /** Drops every connection without waiting for the other side. */
  stop() {
    for (const socket of this.server.clients) socket.terminate();
  }

  /** A server push to a user's app-wide connections: a notice with an alert text, a silent message without. */
  push(userId: string, payload: unknown, alert?: string) {
    const text = typeof payload === "string" ? payload : JSON.stringify(payload);
    const code = (isObject(payload) && Number(payload.code)) || 0;
    const message = { code, userId, ...(alert ? { alert, alertParameter: text } : { sms: text }) };
    return this.tellUsers([userId], { type: "S20004", message });
  }

  /** Sends a frame to these users' app-wide connections, and tells how many there were. */
  tellUsers(userIds: string[], frame: Frame) {
    return this.tell(({ user_id, room }) => room === null && userIds.includes(user_id ?? ""), frame);
  }

  tell(isMeant: (line: Line) => boolean, frame: Frame) {
    const receivers = this.lines.filter(isMeant);
    for (const line of receivers) this.connections.get(line)?.send(writeFrame(frame));
    return receivers.length;
  }

  /** Handles a frame as if this user's phone had sent it, and gives what that phone would get back. */
  actAs(userId: string, { type, message }: Frame) {
    return this.answersTo(this.newLine(userId), { type, message: { ...message, userId } });
  }

  private newLine(user_id: string | null): Line {
    return { n: ++this.serial, user_id, room: null, since: this.demo.now() };
  }

  private answersTo(line: Line, { type, message }: Frame): Frame[] {
    const answer = Object.hasOwn(handlers, type) ? handlers[type]?.(this.demo, line, message) : undefined;
    return answer ? [{ type, message: answer }] : [];
  }

  private serve(socket: WebSocket) {
    const line = this.newLine(null);
    this.connections.set(line, socket);
    socket.on("close", () => this.connections.delete(line) && leaveRoom(this.demo, line));
    socket.on("error", () => socket.terminate());
    socket.on("message", (bytes: Buffer) => {
      const frame = readFrame(bytes);
      // Frames still under way when a reset closed the line belong to the old world.
      if (!frame || !this.connections.has(line)) return;
      const path = `/socket/${frame.type}`;
      this.demo.control.record({
        method: "FRAME",
        path,
        query: {},
        headers: {},
        body: frame.message,
        user_id: line.user_id,
      });
      for (const answer of this.answersTo(line, frame)) socket.send(writeFrame(answer));
    });
  }
}
