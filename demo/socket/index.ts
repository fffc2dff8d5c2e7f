import { type WebSocket, WebSocketServer } from "ws";
import { isObject } from "../input";
import { type Frame, writeFrame } from "./frames";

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

/** The open connections, and the ways to tell them something. `serve.ts` answers what they send. */
export class Sockets {
  readonly server = new WebSocketServer({ noServer: true });
  readonly connections = new Map<Line, WebSocket>();
  private serial = 0;

  get lines() {
    return [...this.connections.keys()];
  }

  newLine(user_id: string | null, since: number): Line {
    return { n: ++this.serial, user_id, room: null, since };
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
}
