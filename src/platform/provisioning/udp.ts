import dgram from "react-native-udp";
import type { OpenSocket } from "./types";

/** The library's types lean on Node's, which the app does not have. */
interface Events {
  on(event: "error" | "listening" | "message", listener: (value: Uint8Array) => void): void;
}

export const openSocket: OpenSocket = (port, onMessage) =>
  new Promise((resolve, reject) => {
    const socket = dgram.createSocket({ type: "udp4" });
    const events = socket as unknown as Events;
    let isClosed = false;

    // Closing twice raises an error.
    const close = () => {
      if (isClosed) return;
      isClosed = true;
      socket.close();
    };
    const send = (bytes: Uint8Array, target: number, address: string) =>
      new Promise<void>((sent, failed) =>
        socket.send(bytes, 0, bytes.length, target, address, (error) => (error ? failed(error) : sent())),
      );

    // Without a listener an error is thrown. The callback of `bind` is no use: it is also called on failure.
    events.on("error", (error) => {
      close();
      reject(error);
    });
    events.on("listening", () => {
      if (!onMessage) socket.setBroadcast(true);
      resolve({ send, close });
    });
    if (onMessage) events.on("message", onMessage);
    socket.bind(port);
  });
