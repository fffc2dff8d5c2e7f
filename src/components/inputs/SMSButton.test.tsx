// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SMSButton } from "./SMSButton";
import { VerifyCodeButton, type VerifyCodeButtonHandle } from "./VerifyCodeButton";

const tap = () => fireEvent.click(screen.getByRole("button"));
const shown = () => screen.getByRole("button").textContent;
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(cleanup);

test("一分钟内只发一条短信", async () => {
  const send = vi.fn(async () => true);
  render(<SMSButton onPress={send} />);
  tap();
  tap();
  expect(shown()).toBe("发送中");
  await wait(0);
  expect(shown()).toBe("60");

  await wait(60_000);
  tap();
  expect(shown()).toBe("0");
  expect(send).toHaveBeenCalledTimes(1);

  await wait(1000);
  expect(shown()).toBe("获取验证码");
  tap();
  await wait(0);
  expect(shown()).toBe("60");
});

test("切出去看短信时，倒计时照样在走", async () => {
  render(<SMSButton sendAtOnce onPress={() => true} />);
  await wait(0);
  vi.setSystemTime(Date.now() + 40_000);
  await wait(1000);
  expect(shown()).toBe("19");
});

test("没发出去，马上可以再试", async () => {
  const send = vi.fn(async () => false);
  render(<SMSButton onPress={send} />);
  tap();
  await wait(0);
  expect(shown()).toBe("获取验证码");
  tap();
  await wait(0);
  expect(send).toHaveBeenCalledTimes(2);
});

test("由页面指挥的按钮：倒计时不会重来，只能取消或数完", async () => {
  const button = createRef<VerifyCodeButtonHandle>();
  render(<VerifyCodeButton ref={button} onPress={vi.fn()} />);
  const script = [
    [1, 0, "正在发送"],
    [2, 10, "50秒"],
    [2, 1, "49秒"],
    [0, 5, "获取验证码"],
    [2, 60, "0秒"],
    [2, 1, "获取验证码"],
  ] as const;
  for (const [step, seconds, text] of script) {
    act(() => button.current?.changeState(step));
    await wait(seconds * 1000);
    expect(shown()).toBe(text);
  }
});
