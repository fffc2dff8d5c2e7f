import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { byAge } from "./byAge";
import { Playback } from "./Playback";
import { countTaps } from "./taps";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function open(landscape = false) {
  const shown: string[] = [];
  const seeks: number[] = [];
  const playback = new Playback({
    seek: (time) => seeks.push(time),
    showDanmu: (text) => shown.push(text),
    barMayHide: () => landscape,
  });
  playback.setDanmu([1, 2, 5, 30].map((video_time) => ({ video_time, content: `${video_time}s` })));
  /** The player reports this time, and a tick passes. */
  const reach = (time: number) => {
    playback.onProgress(time);
    vi.advanceTimersByTime(1000);
  };
  return { playback, shown, seeks, reach };
}

test("each comment comes once when it is due, also after a pause, and all come again after the end", () => {
  const { playback, shown, seeks, reach } = open();
  playback.play();
  reach(2);
  reach(4.9);
  playback.pause();
  reach(5);
  expect(shown).toEqual(["1s", "2s"]);
  playback.play();
  reach(75);
  playback.onPlayEnd();
  playback.play();
  expect(seeks).toEqual([0]);
  reach(1);
  expect(shown).toEqual(["1s", "2s", "5s", "30s", "1s"]);
});

test("dragging skips comments, and dragging back brings no burst, not even on a late report", () => {
  const { playback, shown, reach } = open();
  playback.play();
  playback.onSeeking(20);
  playback.onProgress(0.5);
  expect(playback.shownTime.get()).toBe(20);
  playback.onSeekEnd(20);
  reach(20.2);
  reach(40);
  playback.onSeekEnd(0);
  reach(40.2);
  expect(shown).toEqual(["30s"]);
  reach(1);
  expect(shown).toEqual(["30s", "1s"]);
});

test("an ended video that was dragged plays on from there", () => {
  const { playback, seeks } = open();
  playback.onPlayEnd();
  playback.onSeekEnd(20);
  playback.play();
  expect(seeks).toEqual([20]);
});

test.each([false, true])("the bar hides two seconds after its last use if the phone is turned: %s", (landscape) => {
  const { playback } = open(landscape);
  playback.play();
  vi.advanceTimersByTime(1500);
  playback.onSeeking(3);
  vi.advanceTimersByTime(1999);
  expect(playback.barShown.get()).toBe(true);
  vi.advanceTimersByTime(1);
  expect(playback.barShown.get()).toBe(!landscape);
});

test.each([
  [[0], ["single"]],
  [[0, 350], ["double"]],
  [[0, 351], ["single"]],
  [
    [0, 300, 200],
    ["double", "single"],
  ],
  [
    [0, 300, 300, 300],
    ["double", "double"],
  ],
])("taps after pauses of %j ms are %j", (pauses, expected) => {
  const told: string[] = [];
  const { tap } = countTaps(
    () => told.push("single"),
    () => told.push("double"),
  );
  for (const pause of pauses) {
    vi.advanceTimersByTime(pause);
    tap();
  }
  vi.advanceTimersByTime(500);
  expect(told).toEqual(expected);
});

test("a recording is recent for exactly 24 hours", () => {
  vi.setSystemTime(100_000_000);
  const sections = byAge([86_400, 86_401].map((age) => ({ id: String(age), collect_time: 100_000 - age })));
  expect(sections.map(({ rows }) => rows.map(({ id }) => id))).toEqual([["86400"], ["86401"]]);
});
