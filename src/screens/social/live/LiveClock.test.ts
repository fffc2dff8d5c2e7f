import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { LiveRoomRecord } from "@/records";
import { LiveClock } from "./LiveClock";

const NOW = 1_800_000_000_000;

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

function open(room: Partial<LiveRoomRecord>) {
  const clock = new LiveClock({ device_id: "D1", status: 1, live_time_duration: 30, ...room });
  clock.open();
  const labelAfter = (seconds: number) => {
    vi.advanceTimersByTime(seconds * 1000);
    return clock.label.get();
  };
  return { clock, labelAfter };
}

test.each([
  ["under way", { start_time: NOW - 300_000 }, "结束倒计时 24:48", 312],
  ["still ahead", { start_time: NOW + 60_000 }, "结束倒计时 29:48", 12],
  ["over", { start_time: NOW - 1_800_000 }, "", 12],
  ["without a duration", { start_time: NOW - 5000, live_time_duration: Number.NaN }, "", 12],
  ["without a start", {}, "", 0],
])("12.6 s after the stream of a live that is %s became ready", (_, room, label, videoTime) => {
  const { clock, labelAfter } = open(room);
  expect(clock.videoTime()).toBe(0);
  clock.onReadyToPlay();
  expect([labelAfter(12.6), clock.videoTime()]).toEqual([label, videoTime]);
});

test("the device wakes up, the live runs out and ends; a second ready stream starts nothing anew", () => {
  const { clock, labelAfter } = open({ status: 0, start_time: NOW + 90_000 });
  expect([0, 1, 89].map(labelAfter)).toEqual(["", "唤醒倒计时 01:29", "设备正在唤醒"]);

  clock.setStart(Date.now() - 60_000);
  clock.onReadyToPlay();
  expect(labelAfter(1)).toBe("结束倒计时 28:59");
  clock.setStart(Date.now());
  clock.onReadyToPlay();
  clock.open();
  expect([1, 2000].map(labelAfter)).toEqual(["结束倒计时 28:58", "结束倒计时 00:00"]);

  clock.end();
  expect(labelAfter(1)).toBe("直播结束");
});
