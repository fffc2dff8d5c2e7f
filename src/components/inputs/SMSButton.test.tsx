// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SMSButton } from "./SMSButton";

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
