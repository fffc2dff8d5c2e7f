// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useStream } from "./useStream";

test("what a player reports after the next has taken its place says nothing of that one", () => {
  const { result } = renderHook(() => useStream("rtmp://live.example/one", () => {}));
  const first = result.current.player;
  act(() => first.onPaused());
  act(() => first.onSilenced());
  expect(result.current).toMatchObject({ stream: { attempt: 1 }, isStopped: false });
  act(() => result.current.player.onSilenced());
  expect(result.current.isStopped).toBe(true);
});
