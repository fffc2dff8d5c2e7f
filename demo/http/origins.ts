import type { IncomingMessage, ServerResponse } from "node:http";

const LOOPBACK = /^(localhost|(::ffff:)?127(\.\d+){3}|\[?::1\]?)$/;

const isLoopback = (address: string) => URL.canParse(address) && LOOPBACK.test(new URL(address).hostname);

/** Connection, Host and Origin all name this machine: no other computer and no foreign web page is asking. */
export function isFromThisMachine({ socket, headers }: IncomingMessage) {
  return (
    LOOPBACK.test(socket.remoteAddress ?? "") &&
    isLoopback(`http://${headers.host}`) &&
    (headers.origin === undefined || isLoopback(headers.origin))
  );
}

/** Lets pages of every loopback origin, such as a development server, use the service. */
export function allowLocalPages({ headers }: IncomingMessage, response: ServerResponse) {
  response.setHeader("vary", "origin");
  if (!headers.origin || !isLoopback(headers.origin)) return;
  response.setHeader("access-control-allow-origin", headers.origin);
  response.setHeader("access-control-allow-methods", "GET,POST,PUT,PATCH,DELETE");
  response.setHeader("access-control-allow-headers", headers["access-control-request-headers"] ?? "");
  response.setHeader("access-control-expose-headers", "*");
  response.setHeader("access-control-max-age", "600");
}
