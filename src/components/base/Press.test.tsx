// @vitest-environment jsdom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Press } from "./Press";

test("回答还在路上时，点过的地方一直暗着，也不再接受点按", async () => {
  let answer = () => {};
  const praise = vi.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  render(<Press label="点赞" onPress={praise} />);
  const area = screen.getByRole("button", { name: "点赞" });
  const marks = () => [area.getAttribute("aria-disabled"), area.style.opacity];

  fireEvent.click(area);
  fireEvent.click(area);
  expect([praise.mock.calls.length, ...marks()]).toEqual([1, "true", "0.6"]);

  await act(async () => answer());
  expect(marks()).toEqual([null, ""]);
});
