// @vitest-environment jsdom
import { renderHook } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { AuthManager } from "@/common";
import { barnChartOf, TEMPERATURES, WATER_LOSS } from "./chart/barnCharts";
import { newBarnForm, withDevices } from "./editor/barnForm";
import { sortBarns } from "./list/sortBarns";
import { useAutoRefresh } from "./monitor/useAutoRefresh";
import { progressOf } from "./progress";

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  // hours ago, phase, whole hours, percent on a card, percent on the banner
  [-5, 1, 0, 0, 0],
  [65.99, 1, 65, 98, 98],
  [66, 2, 66, 0, 0],
  [70, 2, 70, 5, 4],
  [149, 3, 149, 3, 2],
  [200, 3, 200, 100, 100],
])("a run that began %s hours ago", (ago, phase, hours, onCard, onBanner) => {
  const start = Date.now() - ago * 3_600_000;
  expect(progressOf(start, "grey", Math.round)).toMatchObject({ phase, hours, percent: onCard });
  expect(progressOf(start, "grey", Math.trunc).percent).toBe(onBanner);
});

test("barns without a start come last in both orders", () => {
  const starts = [0, 100, null, 200, undefined];
  expect(sortBarns(starts, 0, (start) => start)).toEqual([200, 100, 0, null, undefined]);
  expect(sortBarns(starts, 1, (start) => start)).toEqual([100, 200, 0, null, undefined]);
});

test("a device is in a layer once, but may be in two layers", () => {
  const devices = (...ids: string[]) => ids.map((device_id) => ({ device_id, device_type: 5, device_name: "" }));
  let form = withDevices(newBarnForm("F1"), 0, devices("a"));
  form = withDevices(form, 0, devices("b", "a"));
  form = withDevices(form, 2, devices("a"));
  expect(form.layer_list.map(({ device_list }) => device_list.map(({ device_id }) => device_id).join())).toEqual([
    "a,b",
    "",
    "a",
  ]);
});

test("the monitor asks again once a minute, and the ticks between render nothing", () => {
  vi.useFakeTimers();
  const refresh = vi.fn();
  const render = vi.fn(() => useAutoRefresh(refresh));
  const { unmount } = renderHook(render);
  const callsAfter = (time: number) => vi.advanceTimersByTime(time) && refresh.mock.calls.length;

  expect([59_999, 1, 59_999, 1].map(callsAfter)).toEqual([0, 1, 1, 2]);
  // The phone has slept for an hour.
  vi.setSystemTime(Date.now() + 3_600_000);
  expect(callsAfter(3000)).toBe(3);
  expect(render).toHaveBeenCalledTimes(1);
  unmount();
  expect(callsAfter(120_000)).toBe(3);
});

test("a monitor that wakes without a line asks only with new tokens, or it would sign the user out", async () => {
  vi.useFakeTimers();
  AuthManager.setAuthInfo({ refresh_token: "due" });
  const fetch = vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  const refresh = vi.fn();
  const { unmount } = renderHook(() => useAutoRefresh(refresh));
  await vi.advanceTimersByTimeAsync(120_000);
  expect([fetch.mock.calls.length, refresh.mock.calls.length]).toEqual([2, 0]);
  fetch.mockResolvedValue(Response.json({ access_token: "new", expires_in: 7200 }));
  await vi.advanceTimersByTimeAsync(63_000);
  expect(refresh).toHaveBeenCalledOnce();
  unmount();
});

test("colours go to the series that are there, and a chart needs both its groups", () => {
  const answer = { 28: [[60, 36]], 43: [[120, 99]], 47: [[60, 5]] } as Record<string, [number, number][]>;
  expect(barnChartOf(answer, TEMPERATURES)).toMatchObject({
    x: { at: [60_000] },
    x2: { at: [120_000] },
    series: [
      { color: "#2B9A4E", values: [36] },
      { color: "#95D47B", values: [99], x: "x2", y: "y2" },
    ],
  });
  expect(barnChartOf(answer, WATER_LOSS)).toMatchObject({ x: { at: [] }, series: [{ values: [5] }] });
});
