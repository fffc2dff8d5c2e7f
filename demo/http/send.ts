import type { ServerResponse } from "node:http";
import { pipeline } from "node:stream";
import { type Raw, Streamed } from "../reply";

function wantedRange(header: string | undefined, size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? [];
  if (from) return { first: Number(from), last: Math.min(to ? Number(to) : size, size - 1) };
  return to ? { first: Math.max(0, size - Number(to)), last: size - 1 } : undefined;
}

/** Writes an answer, or the byte range of it that a video player asks for. */
export function send(response: ServerResponse, answer: Raw) {
  const { type, content, status, headers } = answer;
  if (answer instanceof Streamed) {
    // It ends when the listener hangs up, which counts as an error.
    pipeline(
      answer.pieces,
      response.writeHead(status, { "content-type": type, "cache-control": "no-store" }),
      () => {},
    );
    return;
  }

  const bytes = typeof content === "string" ? Buffer.from(content) : content;
  const head = { "content-type": type, "accept-ranges": "bytes", "cache-control": "no-store", ...headers };
  const range = status === 200 ? wantedRange(response.req.headers.range, bytes.length) : undefined;

  if (!range) {
    response.writeHead(status, { ...head, "content-length": bytes.length }).end(bytes);
  } else if (range.first > range.last) {
    response.writeHead(416, { "content-range": `bytes */${bytes.length}` }).end();
  } else {
    const piece = bytes.subarray(range.first, range.last + 1);
    const contentRange = `bytes ${range.first}-${range.last}/${bytes.length}`;
    response.writeHead(206, { ...head, "content-range": contentRange, "content-length": piece.length }).end(piece);
  }
}
