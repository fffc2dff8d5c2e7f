// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { ROW_HEIGHT } from "./useWheelTurn";
import { Wheel } from "./Wheel";

// The test page has no width of its own.
vi.mock("@/common/layout", async (original) => ({ ...(await original<object>()), rem: (points: number) => points }));

const ITEMS = ["一天", "一周", "一月", "一季", "一年"];

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

test.each<[what: string, from: string, rowsUp: number, heard: number[]]>([
  ["a tap chooses its row", "一季", 0, [3]],
  ["a tap on the chosen row reports nothing", "一周", 0, []],
  ["a drag turns by its length, wherever it began", "一天", 1.6, [3]],
  ["a short drag falls back and is no tap", "一季", 0.3, []],
  ["a drag beyond the end stops at the last row", "一周", 9, [4]],
  ["a drag beyond the start stops at the first row", "一周", -9, [0]],
])("%s", (_, from, rowsUp, heard) => {
  vi.useFakeTimers({ toFake: ["performance"] });
  const onChange = vi.fn();
  render(<Wheel label="周期" items={ITEMS} index={1} onChange={onChange} />);
  const row = screen.getByText(from);
  const end = { clientY: 500 - rowsUp * ROW_HEIGHT };

  fireEvent.mouseDown(row, { clientY: 500 });
  fireEvent.mouseMove(row, { ...end, buttons: 1 });
  // The finger rests, so the wheel is not flung.
  vi.advanceTimersByTime(500);
  fireEvent.mouseUp(row, end);
  expect(onChange.mock.calls.flat()).toEqual(heard);
});
