import { useState } from "react";
import { Animated, PanResponder } from "react-native";
import { clamp } from "@/common/utils/numbers";
import { glide } from "../motion/useGlide";

/** So far a tap may slip, with a wet finger or a gloved one. */
const SLIP = 16;
/** From here on a quick finger needn't go half the way. */
const FLICK = 30;
const FLICK_SPEED = 0.3;

/** Only one row of the app stands open. */
let closeOpenRow: (() => void) | undefined;

/** A row is "untouched" until it first moves. */
type Position = "untouched" | "open" | "closed";

function createSwipe(width: number, report: (position: Position) => void) {
  const offset = new Animated.Value(0);
  let restsAt = 0;

  const close = () => settle(false);
  const settle = (open: boolean) => {
    if (open && closeOpenRow !== close) {
      closeOpenRow?.();
      closeOpenRow = close;
    }
    restsAt = open ? -width : 0;
    report(open ? "open" : "closed");
    glide(offset, restsAt, 200).start();
  };

  const { panHandlers } = PanResponder.create({
    // A rightward drag on a closed row is left to the pager or the swipe back around it.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.abs(dx) > Math.max(SLIP, 2 * Math.abs(dy)) && (dx < 0 || restsAt < 0),
    onPanResponderGrant: () => report(restsAt < 0 ? "open" : "closed"),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => offset.setValue(clamp(restsAt + dx, -width, 0)),
    onPanResponderRelease(_, { dx, vx }) {
      // `dx` counts from where the row was taken.
      const flicked = SLIP + Math.abs(dx) > FLICK && Math.abs(vx) > FLICK_SPEED;
      settle(flicked ? vx < 0 : restsAt + dx < -width / 2);
    },
    onPanResponderTerminate: close,
  });

  return { offset, panHandlers, close, open: () => settle(true) };
}

/** The gesture of a row that slides left by `width`. */
export function useSwipe(width: number) {
  const [position, setPosition] = useState<Position>("untouched");
  const [swipe] = useState(() => createSwipe(width, setPosition));
  return { ...swipe, isOpen: position === "open", hasMoved: position !== "untouched" };
}
