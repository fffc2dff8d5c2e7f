import { runInNewContext } from "node:vm";
import { expect, test } from "vitest";
import { postScript } from "./postScript";

const TEXT = '{"type":"auth","user_id":"1\\"; alert(1); //"}';

test.each([
  ["https://report.example", [TEXT]],
  ["http://report.example", []],
  ["https://report.example.evil.example", []],
])("a text for https://report.example, in a page of %s", (origin, heard) => {
  const received: unknown[] = [];
  const window = { dispatchEvent: ({ data }: MessageEvent) => received.push(data) };
  runInNewContext(postScript(TEXT, "https://report.example", "window"), { location: { origin }, window, MessageEvent });
  expect(received).toEqual(heard);
});
