import { expect, onTestFinished, test, vi } from "vitest";
import { ScanGate } from "./ScanGate";

test("one read passes, and the next only when the latest pause is over", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const gate = new ScanGate();
  expect([gate.pass(), gate.pass()]).toEqual([true, false]);

  gate.rearm(500);
  gate.rearm(2000);
  vi.advanceTimersByTime(1999);
  expect(gate.pass()).toBe(false);
  vi.advanceTimersByTime(1);
  expect(gate.pass()).toBe(true);

  gate.rearm(500);
  gate.rearm();
  expect(gate.pass()).toBe(true);
  vi.advanceTimersByTime(500);
  expect(gate.pass()).toBe(false);
});
