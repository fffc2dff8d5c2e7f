// @vitest-environment jsdom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Button } from "./Button";

test("保存没结束，再按也不会存第二次；结束后又能按", async () => {
  let end = () => {};
  const save = vi.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<Button title="保存" guard={0} onPress={save} />);
  const button = screen.getByRole("button");

  fireEvent.click(button);
  fireEvent.click(button);
  expect([save.mock.calls.length, button.getAttribute("aria-busy")]).toEqual([1, "true"]);

  await act(async () => end());
  expect(button.getAttribute("aria-busy")).toBe("false");
  fireEvent.click(button);
  expect(save).toHaveBeenCalledTimes(2);
});
