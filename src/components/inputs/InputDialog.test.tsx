// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { InputDialog } from "./InputDialog";

afterEach(cleanup);

test("it hands over the typed text and stays open, and opens again with its default", async () => {
  const onConfirm = vi.fn();
  const dialog = (visible: boolean) => (
    <InputDialog visible={visible} title="名称" defaultValue="东棚" onCancel={vi.fn()} onConfirm={onConfirm} />
  );
  const field = () => screen.getByRole<HTMLInputElement>("textbox");
  const { rerender } = render(dialog(true));

  fireEvent.change(field(), { target: { value: "西棚" } });
  fireEvent.click(screen.getByRole("button", { name: "确定" }));
  expect(onConfirm.mock.calls).toEqual([["西棚"]]);
  expect(field().value).toBe("西棚");

  rerender(dialog(false));
  await waitFor(() => expect(screen.queryByTestId("mask")).toBeNull(), { timeout: 15_000 });
  rerender(dialog(true));
  expect(field().value).toBe("东棚");
});
