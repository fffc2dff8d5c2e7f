import type { OpenSocket, UdpSocket } from "./types";

const PATIENCE_MS = 500;

/** A sending socket that replaces itself: while iOS asks about the local network, a send kills it without a word. */
export class Sender {
  private socket?: Promise<UdpSocket>;

  constructor(private readonly open: OpenSocket) {}

  /** Always ends, and never fails: a packet that cannot be sent is skipped. */
  async send(bytes: Uint8Array, port: number, address: string): Promise<void> {
    this.socket ??= this.open(0);
    const sending = this.socket.then((socket) => socket.send(bytes, port, address));
    const isAlive = await new Promise<boolean>((resolve) => {
      const timer = setTimeout(resolve, PATIENCE_MS, false);
      sending
        .then(
          () => resolve(true),
          () => resolve(false),
        )
        .finally(() => clearTimeout(timer));
    });
    if (!isAlive) this.close();
  }

  close(): void {
    this.socket?.then((socket) => socket.close()).catch(() => {});
    this.socket = undefined;
  }
}
