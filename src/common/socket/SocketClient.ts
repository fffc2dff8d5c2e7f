import {
  type ClientMessage,
  type ClientMessageType,
  decodeServerMessage,
  encodeClientMessage,
  type ServerFrame,
} from "@/platform/socket/frames";

export const SocketState = { CONNECTING: 0, OPEN: 1, CLOSING: 2, CLOSED: 3 } as const;

/** A decoded frame, or the reason why a frame could not be decoded. */
export type SocketMessage = ({ code: 200 } & ServerFrame) | { code: -1; messageType?: undefined; message: unknown };

interface Listeners {
  onopen(): void;
  onclose(): void;
  onerror(): void;
  onmessage(message: SocketMessage): void;
}

/** One WebSocket that speaks the app's frames. Logging in and connecting again are up to its owner. */
export class SocketClient {
  private readonly address: string;
  private readonly listeners: Partial<Listeners> = {};
  private socket: WebSocket | "abandoned" | undefined;
  private heartbeat: ReturnType<typeof setInterval> | undefined;

  constructor(address: string) {
    this.address = address;
  }

  /** One of `SocketState`; null before the first `connect`. */
  getState(): number | null {
    return this.socket === "abandoned" ? SocketState.CLOSED : (this.socket?.readyState ?? null);
  }

  /** Sets the one listener of a kind. */
  addListener<Kind extends keyof Listeners>(kind: Kind, listener: Listeners[Kind]): void {
    this.listeners[kind] = listener;
  }

  connect(): void {
    this.detach();
    const socket = new WebSocket(this.address);
    socket.binaryType = "arraybuffer";
    socket.onopen = () => this.listeners.onopen?.();
    socket.onclose = () => this.ended("onclose");
    socket.onerror = () => this.ended("onerror");
    socket.onmessage = ({ data }) => this.listeners.onmessage?.(read(data));
    this.socket = socket;
  }

  /** Connects unless the socket is open. */
  reconnect(): void {
    if (this.getState() !== SocketState.OPEN) this.connect();
  }

  /** Whether the socket took the message. Never throws. */
  send<Type extends ClientMessageType>(type: Type, message: ClientMessage<Type>): boolean {
    if (typeof this.socket !== "object" || this.socket.readyState !== SocketState.OPEN) return false;
    try {
      this.socket.send(encodeClientMessage(type, message));
      return true;
    } catch {
      return false;
    }
  }

  /** Sends this user's heartbeat again and again, until the socket closes or fails. Does nothing without an id. */
  startBeatting(interval = 60_000, id?: string): void {
    if (!id) return;
    this.stopBeatting();
    this.heartbeat = setInterval(() => this.send("S10001", { id, fromType: 0 }), interval);
  }

  stopBeatting(): void {
    clearInterval(this.heartbeat);
  }

  /** Closes the socket for an owner that is done with it: no listener hears of it again. */
  close(): void {
    this.detach();
    this.stopBeatting();
  }

  /** Gives up a silent socket and reports it closed at once: its own close event would wait for the dead peer. */
  abandon(): void {
    this.detach();
    this.ended("onclose");
  }

  private detach(): void {
    if (typeof this.socket !== "object") return;
    Object.assign(this.socket, { onopen: null, onclose: null, onerror: null, onmessage: null });
    this.socket.close();
    this.socket = "abandoned";
  }

  private ended(kind: "onclose" | "onerror"): void {
    this.stopBeatting();
    this.listeners[kind]?.();
  }
}

function read(data: ArrayBuffer): SocketMessage {
  try {
    return { code: 200, ...decodeServerMessage(new Uint8Array(data)) };
  } catch (error) {
    return { code: -1, message: error };
  }
}
