import { useEffect, useRef } from "react";
import type { PointerEvent, ViewProps } from "react-native";
import { useLatest } from "@/common";

/** A wheel has no end of its own: it has stopped when it is silent this long. */
const WHEEL_REST_MS = 200;

/** Props for the view around a list that report the end of each touch, mouse drag and turn of the wheel. */
export function useGestureEnd(onEnd: () => unknown): ViewProps & { onWheel(): void } {
  const latest = useLatest(onEnd);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  return {
    onTouchEnd: onEnd,
    onPointerUp: ({ nativeEvent }: PointerEvent) => nativeEvent.pointerType === "mouse" && onEnd(),
    onWheel() {
      clearTimeout(resting.current);
      resting.current = setTimeout(() => latest.current(), WHEEL_REST_MS);
    },
  };
}
