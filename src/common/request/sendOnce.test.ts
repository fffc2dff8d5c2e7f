import { expect, test, vi } from "vitest";
import { inPlainWords, TIMED_OUT } from "./result";
import { sendOnce } from "./sendOnce";

const REFUSED = { code: 500, msg: "任务已完成" };

test.each([
  ["a time-out", TIMED_OUT, 200],
  ["a gateway's page", inPlainWords({ code: -4, msg: "SyntaxError: Unexpected token '<'" }), 200],
  ["a gateway's JSON", { code: 504, msg: "错误码: 504" }, 200],
  ["a refusal", REFUSED, 500],
])("after %s, a refusal that finds the write done counts as the server's yes: %j, %i", async (first, answer, code) => {
  const isDone = vi.fn(async () => true);
  const send = (outcome: object) => sendOnce(first, { hours: 2 }, Promise.resolve(outcome as typeof REFUSED), isDone);
  expect(await send(answer)).toBe(answer);
  expect(await send(REFUSED)).toMatchObject({ code });
});
