import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ResultRecord } from "@/records";
import { RequestQueue } from "./RequestQueue";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  const queue = new RequestQueue();
  const sent: string[] = [];
  const open = new Map<string, (result: ResultRecord) => void>();
  return {
    sent,
    ask(key: string) {
      const asker = { urgent: false, gone: false };
      const answer = queue.ask(key, asker, () => {
        sent.push(key);
        return new Promise<ResultRecord>((resolve) => open.set(key, resolve));
      });
      return Object.assign(asker, { answer });
    },
    async answer(key: string, code = 200) {
      open.get(key)?.({ code, data: key });
      await vi.advanceTimersByTimeAsync(1);
    },
  };
}

test("six requests go out at a time; a card scrolled into view comes next, one that has gone never", async () => {
  const { ask, answer, sent } = setUp();
  for (const key of "abcdef") ask(key);
  const [gone, , scrolledTo] = [ask("g"), ask("h"), ask("i")];
  expect(sent.join("")).toBe("abcdef");

  gone.gone = true;
  scrolledTo.urgent = true;
  await answer("a");
  expect(sent.join("")).toBe("abcdefi");
  await answer("b");
  await answer("c");
  expect(sent.join("")).toBe("abcdefih");
});

test("cards that ask the same share one request, also when the first of them goes away", async () => {
  const { ask, answer, sent } = setUp();
  const [first, second] = [ask("a"), ask("a")];
  first.gone = true;
  await answer("a");
  expect(await second.answer).toEqual({ code: 200, data: "a" });
  expect(await ask("a").answer).toEqual({ code: 200, data: "a" });
  expect(sent).toEqual(["a"]);
});

test.each([
  { what: "a failure", code: 500, age: 0, gone: false },
  { what: "an old answer", code: 200, age: 60_000, gone: false },
  { what: "an answer for another board's cards", code: 200, age: 0, gone: true },
])("$what is not handed out again", async ({ code, age, gone }) => {
  const { ask, answer, sent } = setUp();
  const first = ask("a");
  await answer("a", code);
  first.gone = gone;
  await vi.advanceTimersByTimeAsync(age);
  ask("a");
  expect(sent).toEqual(["a", "a"]);
});
