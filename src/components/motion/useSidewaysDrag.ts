import { useRef, useState } from "react";
import type { GestureResponderEvent, ViewProps } from "react-native";
import { heldFinger } from "@/common/heldFinger";
import { directionOf } from "./sideways";

interface SidewaysDrag<Value> {
  value: Value;
  /** Called whenever the finger reaches another value. */
  onChange: (value: Value) => void;
  /** The finger has lifted after a change, or the change was taken back. */
  onEnd?: (value: Value) => void;
}

interface Finger<Value> {
  pageX: number;
  pageY: number;
  start: Value;
  shown: Value;
  /** The value after it has gone `by` points to the right; 0 is a tap. */
  follow: (by: number) => Value;
  state: "undecided" | "dragging" | "lifted";
  changed: boolean;
}

const same = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A value that one finger drags: the one that took the `grip`, whatever a palm does meanwhile. Nothing changes before it
 * goes sideways or lifts, so scrolling the page changes nothing, and what the system breaks off is taken back.
 *
 * Android asks only once, when a view gets the touch, whether the page may still scroll. So the touch belongs to the
 * grip at first, which lets it, and goes over to the `surface` around the grip when the finger goes sideways.
 */
export function useSidewaysDrag<Value>({ value, onChange, onEnd }: SidewaysDrag<Value>) {
  const finger = useRef<Finger<Value>>(undefined);
  const [holding] = useState(heldFinger);

  const wayOf = (held: Finger<Value>, event: GestureResponderEvent) => {
    const touch = holding.in(event);
    return touch && { x: touch.pageX - held.pageX, y: touch.pageY - held.pageY };
  };

  const show = (held: Finger<Value>, next: Value) => {
    if (same(next, held.shown)) return;
    Object.assign(held, { shown: next, changed: true });
    onChange(next);
  };

  const lift = (event: GestureResponderEvent) => {
    if (holding.liftedIn(event) && finger.current) finger.current.state = "lifted";
  };

  /** Shows a last value, and lets go. */
  const end = (last: (held: Finger<Value>) => Value) => () => {
    const held = finger.current;
    finger.current = undefined;
    if (!held) return;
    show(held, last(held));
    if (held.changed) onEnd?.(held.shown);
  };

  const grip = (follow: (start: Value, at: number, by: number) => Value): ViewProps => ({
    onStartShouldSetResponder: () => true,
    onResponderGrant(event) {
      const { pageX, pageY, locationX } = event.nativeEvent;
      holding.take(event);
      const values = { start: value, shown: value, follow: (by: number) => follow(value, locationX, by) };
      finger.current = { pageX, pageY, ...values, state: "undecided", changed: false };
    },
    onResponderTerminationRequest: () => finger.current?.state !== "undecided",
    onResponderEnd: lift,
    onResponderRelease: end(({ follow }) => follow(0)),
  });

  const surface: ViewProps = {
    onMoveShouldSetResponder(event) {
      const way = finger.current && wayOf(finger.current, event);
      const direction = way && directionOf(way.x, way.y);
      if (direction === "upright") finger.current = undefined;
      if (finger.current && direction) finger.current.state = "dragging";
      return direction === "sideways";
    },
    onResponderGrant: () => true,
    onResponderTerminationRequest: () => false,
    onResponderMove(event) {
      const way = finger.current && wayOf(finger.current, event);
      if (finger.current && way) show(finger.current, finger.current.follow(way.x));
    },
    onResponderEnd: lift,
    onResponderRelease: end(({ shown }) => shown),
    onResponderTerminate: end(({ start }) => start),
  };

  return { grip, surface };
}
