// @vitest-environment jsdom
import { act, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { SwitchArea, SwitchShield } from "./SwitchArea";

vi.mock("@/common/navigation", () => ({ useIsFocused: () => true }));

test("a new pump at the end doesn't keep the others shielded for longer", () => {
  vi.useFakeTimers();
  const area = (...places: string[]) => (
    <SwitchArea places={places}>
      <SwitchShield on />
    </SwitchArea>
  );
  const { rerender } = render(area("泵"));
  act(() => vi.advanceTimersByTime(700));
  expect(screen.queryByTestId("shield")).not.toBeNull();
  rerender(area("泵", "阀"));
  act(() => vi.advanceTimersByTime(100));
  expect(screen.queryByTestId("shield")).toBeNull();
});
