// @vitest-environment jsdom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, onTestFinished, test, vi } from "vitest";
import { hideLoading, showLoading } from "@/common/feedback";
import { Button } from "./Button";

test("保存没结束，再按也不会存第二次；结束后又能按", async () => {
  let end = () => {};
  const save = vi.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<Button title="保存" once={false} onPress={save} />);
  const button = screen.getByRole("button");

  fireEvent.click(button);
  fireEvent.click(button);
  expect([save.mock.calls.length, button.getAttribute("aria-busy")]).toEqual([1, "true"]);

  await act(async () => end());
  expect(button.getAttribute("aria-busy")).toBe("false");
  fireEvent.click(button);
  expect(save).toHaveBeenCalledTimes(2);
});

test("屏幕上已经在转圈，按钮自己就不转", () => {
  const { container } = render(<Button title="保存" busy onPress={() => {}} />);
  const spinners = () => container.querySelectorAll("[role=progressbar]").length;
  const turning = [spinners()];
  for (const change of [showLoading, hideLoading]) {
    act(() => change());
    turning.push(spinners());
  }
  expect(turning).toEqual([1, 0, 1]);
});

test("不理会连按的那一会儿，按钮说明自己按不了，焦点却还在", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const send = vi.fn();
  const { rerender } = render(<Button title="发送" onPress={send} />);
  const button = screen.getByRole("button", { name: "发送" });
  const marks = () => [button.getAttribute("aria-disabled"), button.hasAttribute("disabled")];

  fireEvent.click(button);
  fireEvent.click(button);
  expect([send.mock.calls.length, ...marks()]).toEqual([1, "true", false]);

  // Work that ends within the half second must not take the mark along.
  rerender(<Button title="发送" busy onPress={send} />);
  rerender(<Button title="发送" onPress={send} />);
  expect(marks()).toEqual(["true", false]);

  act(() => vi.advanceTimersByTime(500));
  expect(marks()).toEqual([null, false]);
  fireEvent.click(button);
  expect(send).toHaveBeenCalledTimes(2);
});
