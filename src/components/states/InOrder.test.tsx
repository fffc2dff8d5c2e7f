// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react";
import { type ReactNode, useState } from "react";
import { expect, test, vi } from "vitest";
import { Text } from "../base/Text";
import { AppShield } from "../overlays/Shield";
import { InOrder, RowInOrder, useAwaited } from "./InOrder";

function Awaited({ arrived = false }) {
  useAwaited(!arrived);
  return null;
}

test("a part whose answer is lost keeps the others back for seconds only", () => {
  vi.useFakeTimers();
  render(
    <InOrder>
      <Awaited />
      <Text role="heading">历史数据</Text>
      <Text role="heading">设备评论</Text>
    </InOrder>,
  );
  const seen = () => screen.queryAllByRole("heading").map(({ textContent }) => textContent);
  act(() => void vi.advanceTimersByTime(4000));
  expect(seen()).toEqual([]);
  act(() => void vi.advanceTimersByTime(1000));
  expect(seen()).toEqual(["历史数据", "设备评论"]);
  vi.useRealTimers();
});

const Row = ({ children }: { children: ReactNode }) => (
  <RowInOrder index={0} order={useState<readonly number[]>([])}>
    {children}
  </RowInOrder>
);

test.each([
  ["part", InOrder, true],
  ["row", Row, true],
  ["part under another screen", InOrder, false],
])("a late %s shields what it moves, and only that", (_, Order, isFocused) => {
  vi.useFakeTimers();
  const page = (arrived: boolean) => (
    <NavigationContext value={{ isFocused: () => isFocused } as never}>
      <Order>
        <Awaited arrived={arrived} />
      </Order>
      <AppShield />
    </NavigationContext>
  );
  const { rerender, unmount } = render(page(false));
  act(() => void vi.advanceTimersByTime(5000));
  rerender(page(true));
  expect(screen.queryAllByTestId("shield")).toHaveLength(Number(isFocused));
  unmount();
  vi.useRealTimers();
});
