import { expect, test, vi } from "vitest";
import type { ResultRecord } from "@/records";
import { ChatLoader } from "./ChatLoader";

type Message = { id?: number | string; at?: number; text?: string; sending?: boolean };
const sentAt = (...times: number[]) => times.map((at) => ({ id: at, at }));

/** A chat whose first page is on its way. */
function openChat() {
  const asked: (number | undefined)[] = [];
  const report = vi.fn();
  let resolve: (result: ResultRecord<Message[]>) => void;
  const fetchOlder = (before?: number) => {
    asked.push(before);
    return new Promise<ResultRecord<Message[]>>((own) => {
      resolve = own;
    });
  };
  const chat = new ChatLoader<Message>(
    fetchOlder,
    { timeOf: ({ at }) => at, keyOf: ({ id }) => id, isUnsent: ({ sending }) => sending === true },
    report,
  );
  void chat.reload();
  const answer = async (data?: Message[], code = 200) => {
    resolve({ code, msg: "服务器忙", data });
    const questions = asked.length;
    await vi.waitUntil(() => !chat.state.get().loading || asked.length > questions, { interval: 1 });
  };
  const messages = () => chat.state.get().entries.map(({ message }) => message);
  return { chat, asked, report, answer, messages, shown: () => messages().map(({ at, text }) => text ?? at) };
}

test("older pages go in front, one at a time, and only an empty one ends them", async () => {
  const { chat, asked, answer, shown } = openChat();
  void chat.loadOlder();
  await answer(sentAt(50, 40));
  void chat.loadOlder();
  await answer(sentAt(30));
  void chat.loadOlder();
  await answer(undefined);
  void chat.loadOlder();
  expect(asked).toEqual([undefined, 41, 31]);
  expect(shown()).toEqual([30, 40, 50]);
});

test("a page that leads no further back is not asked for again", async () => {
  const { chat, answer, shown } = openChat();
  await answer(sentAt(50, 40));
  void chat.loadOlder();
  await answer(sentAt(40));
  await answer(sentAt(40));
  expect(chat.state.get().ended).toBe(true);
  expect(shown()).toEqual([40, 50]);
});

test("a page that ends within a second loses none of that second's messages", async () => {
  const { chat, asked, answer, shown } = openChat();
  const at40 = (...texts: string[]) => texts.map((text) => ({ id: text, text, at: 40 }));
  await answer([...sentAt(50), ...at40("乙")]);
  void chat.loadOlder();
  await answer(at40("乙", "甲"));
  await answer(sentAt(30));
  expect(asked).toEqual([undefined, 41, 40]);
  expect(shown()).toEqual([30, "甲", "乙", 50]);
});

test.each([
  ["a few join the history", sentAt(70, 60, 50), [30, 40, 50, 60, 70, "未发出", 90]],
  ["more than a page leave no hole", sentAt(80, 70, 60), [60, 70, 80, "未发出", 90]],
  ["one that has come live since shows once", sentAt(90, 80, 70), [70, 80, 90, "未发出"]],
])("of the messages missed in a gap %s", async (_, page, after) => {
  const { chat, asked, answer, shown } = openChat();
  await answer(sentAt(50, 40, 30));
  chat.add({ text: "未发出", sending: true });
  void chat.reload();
  await answer(undefined, -1);
  void chat.loadOlder();
  chat.add({ id: 90, at: 90 });
  await answer(page);
  expect(asked).toEqual([undefined, undefined, undefined]);
  expect(shown()).toEqual(after);
});

test("what is sent at last while the missed messages are on their way stays", async () => {
  const { chat, answer, shown } = openChat();
  await answer(sentAt(50, 40));
  chat.add({ text: "未发出", sending: true });
  void chat.reload();
  chat.updateNewest(({ sending }) => sending === true, { sending: false });
  await answer(sentAt(60, 50, 40));
  expect(shown()).toEqual([40, 50, 60, "未发出"]);
});

test("a message that comes both live and in a page shows once, in its place", async () => {
  const { chat, answer, shown } = openChat();
  chat.add({ id: "50", at: 50 });
  await answer(sentAt(60, 50, 40));
  expect(chat.add({ id: "60", at: 60 })).toBe(false);
  expect(chat.add({ id: 70, at: 70 })).toBe(true);
  expect(shown()).toEqual([40, 50, 60, 70]);
  expect(chat.state.get().ended).toBe(false);
});

test("a failed page is asked for again, and lines without a time are passed over", async () => {
  const { chat, asked, report, answer, shown } = openChat();
  await answer(undefined, 500);
  expect(report).toHaveBeenCalledExactlyOnceWith("服务器忙");
  chat.add({ text: "老王 进入频道" });
  chat.add({ at: 90 });
  void chat.loadOlder();
  await answer(sentAt(80));
  expect(asked).toEqual([undefined, 91]);
  expect(shown()).toEqual([80, "老王 进入频道", 90]);
  expect(chat.state.get().error).toBeUndefined();
});

test("an echo settles the newest message that waits for it, and no other", () => {
  const { chat, messages } = openChat();
  const settle = () => chat.updateNewest(({ sending }) => sending === true, { sending: false });
  expect(settle()).toBe(false);
  chat.add({ sending: true });
  chat.add({ sending: true });
  expect(settle()).toBe(true);
  expect(messages()).toEqual([{ sending: true }, { sending: false }]);
});
