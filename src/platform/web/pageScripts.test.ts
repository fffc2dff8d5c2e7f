import { runInNewContext } from "node:vm";
import { expect, test } from "vitest";
import { callScript, postScript } from "./pageScripts";

const TEXT = '{"type":"auth","user_id":"1\\"; alert(1); //"}';
const HOME = "https://report.example";

test.each([
  [HOME, [TEXT, TEXT]],
  ["http://report.example", []],
  ["https://report.example.evil.example", []],
])("what is meant for https://report.example, in a page of %s", (origin, heard) => {
  const received: unknown[] = [];
  const window = {
    dispatchEvent: ({ data }: MessageEvent) => received.push(data),
    init: (text: string) => received.push(text),
  };
  const world = { location: { origin }, window, MessageEvent };
  runInNewContext(postScript(HOME, TEXT, "window"), world);
  runInNewContext(callScript(HOME, "init", [TEXT]), world);
  expect(received).toEqual(heard);
});
