// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { ChatInputer } from "./ChatInputer";
import { ChatInputer2 } from "./ChatInputer2";

vi.mock("@/common/overlays", () => ({}));
afterEach(cleanup);

const field = () => screen.getByLabelText<HTMLTextAreaElement>("输入内容");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));

test.each([
  { Bar: ChatInputer, sent: true, left: "，明天见" },
  { Bar: ChatInputer, sent: false, left: "收到，明天见" },
  { Bar: ChatInputer2, sent: true, left: "，明天见" },
  { Bar: ChatInputer2, sent: false, left: "收到，明天见" },
])(
  "$Bar.name sends a double press once and loses nothing typed meanwhile (sent: $sent)",
  async ({ Bar, sent, left }) => {
    let answer = (_sent: boolean) => {};
    const deliver = vi.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
    render(<Bar onSend={deliver} onSubmit={deliver} />);

    type("收到");
    press("发送");
    press("发送");
    type("收到，明天见");
    await act(async () => answer(sent));

    expect(deliver).toHaveBeenCalledOnce();
    expect(field().value).toBe(left);
  },
);

test.each([
  [[], ""],
  [["好好好干"], "好好干"],
  [["你好吗"], "你好吗"],
  [["", "好的"], "好的"],
  [["改了主意"], "改了主意"],
])("while 好 is on its way the field reads %j, and afterwards “%s”", async (typed, left) => {
  let answer = (_sent: boolean) => {};
  render(<ChatInputer onSend={() => new Promise<boolean>((resolve) => (answer = resolve))} hasArrived={() => true} />);

  type("好");
  press("发送");
  for (const text of typed) type(text);
  await act(async () => answer(true));

  expect(field().value).toBe(left);
});

test("a text that arrived at its first try leaves the bar, also after a second one", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  const arrival = Date.now() / 1000;
  let isSeen = false;
  render(<ChatInputer onSend={async () => false} hasArrived={(_, since) => isSeen && arrival >= since} />);

  type("收到");
  await act(async () => press("发送"));
  expect(field().value).toBe("收到");
  vi.setSystemTime(Date.now() + 10_000);
  isSeen = true;
  await act(async () => press("发送"));
  expect(field().value).toBe("");
  vi.useRealTimers();
});

test("a text that has come back is a new one once it is typed further, also when it had arrived", async () => {
  let isSeen = false;
  render(<ChatInputer onSend={async () => false} hasArrived={() => isSeen} />);
  type("3");
  await act(async () => press("发送"));
  type("30");
  isSeen = true;
  type("30袋");
  expect(field().value).toBe("30袋");
});

test("the channel's bar does not fall between keyboard and emoji, only after the send", async () => {
  const told: unknown[] = [];
  render(
    <ChatInputer2
      onSubmit={({ content }) => told.push(content)}
      onInputerRise={() => told.push("rise")}
      onInputerFall={() => told.push("fall")}
    />,
  );

  act(() => field().focus());
  await waitFor(() => expect(told).toHaveLength(1), { timeout: 15_000 });
  press("表情");
  await waitFor(() => expect(told).toHaveLength(2), { timeout: 15_000 });
  press("👍");
  press("发送");
  await waitFor(() => expect(told).toEqual(["rise", "rise", "👍", "fall"]), { timeout: 15_000 });
});
