import type { GestureResponderEvent } from "react-native";
import { expect, test, vi } from "vitest";
import { followFingers } from "./fingers";

/** Fingers at places of a chart that lies 100 from the page's corner. */
function touching(...places: number[][]) {
  const touches = places.map(([x = 0, y = 0]) => ({ locationX: x, locationY: y, pageX: x + 100, pageY: y + 100 }));
  return { nativeEvent: { ...touches[0], touches } } as unknown as GestureResponderEvent;
}

const REST = "rest";

// biome-ignore format: one case to a line
test.each<[string, (number[][] | typeof REST)[], boolean, string]>([
  ["a tap reads, and locks nothing", [[[52, 51]]], true, "read 50,50 | lift"],
  ["a resting finger reads, also when it then goes down", [REST, [[50, 90]]], false, "lock true | read 50,50 | read 50,90 | lock false | lift"],
  ["a sideways drag reads", [[[70, 55]]], false, "lock true | read 70,55 | lock false | lift"],
  ["an upright drag is the page's for good", [[[52, 70]], REST, [[120, 70]]], true, "lift"],
  ["two fingers zoom, and the one that is left reads nothing", [[[50, 50], [70, 50]], [[50, 50], [90, 50]], [[60, 50]]], false, "lock true | pinch 2,60,70 | lock false | lift"],
])("%s", (_, moves, yields, heard) => {
  vi.useFakeTimers();
  const log: string[] = [];
  const note = (what: string) => (...details: unknown[]) => log.push(`${what} ${details}`.trim());
  const listener = { onRead: note("read"), onPinch: note("pinch"), onLift: note("lift"), onLock: note("lock") };
  const { handlers } = followFingers({ current: listener });

  handlers.onResponderGrant(touching([50, 50]));
  for (const move of moves) {
    if (move === REST) vi.runAllTimers();
    else handlers.onResponderMove(touching(...move));
  }
  expect(handlers.onResponderTerminationRequest(touching())).toBe(yields);
  handlers.onResponderRelease();
  vi.runAllTimers();
  vi.useRealTimers();
  expect(log.join(" | ")).toBe(heard);
});
