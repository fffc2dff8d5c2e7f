import { useEffect, useRef, useState } from "react";
import { Animated, PanResponder } from "react-native";
import { heldFinger } from "@/common/heldFinger";
import { rem } from "@/common/layout";
import { useLatest } from "@/common/useLatest";
import { clamp } from "@/common/utils/numbers";
import { glide } from "../motion/useGlide";

export const ROW_HEIGHT = Math.round(rem(40));

const SNAP_MS = 220;
/** A finger that moved less than this has tapped. */
const TAP_DISTANCE = 6;
/** A flung wheel runs on as far as the finger would have gone in this time. */
const FLING_MS = 160;
/** After such a rest the last measured speed no longer counts. */
const REST_MS = 100;

interface Touch {
  /** On which the finger came down. */
  row?: number;
  /** Where it came down, and where it is: the page's y. */
  from: number;
  at: number;
  /** In points per millisecond, as of its last move. */
  speed: number;
  timestamp: number;
  movedAt: number;
  dragged: boolean;
}

const UNTOUCHED: Touch = { from: 0, at: 0, speed: 0, timestamp: 0, movedAt: 0, dragged: false };

/** Turns a wheel with one finger. `position` counts rows; the choice is reported on release, before the wheel rests. */
export function useWheelTurn(index: number, last: number, onChange: (index: number) => void) {
  const [position] = useState(() => new Animated.Value(index));
  const chosen = useRef(index);
  const touch = useRef(UNTOUCHED);

  useEffect(() => {
    if (chosen.current !== index) glide(position, index, SNAP_MS).start();
    chosen.current = index;
  }, [index, position]);

  const turnTo = (row: number) => {
    const target = clamp(Math.round(row), 0, last);
    glide(position, target, SNAP_MS).start();
    if (target === chosen.current) return;
    chosen.current = target;
    onChange(target);
  };
  const latest = useLatest({ turnTo, last });

  const [responder] = useState(() => {
    const rowAfter = (distance: number) => chosen.current - distance / ROW_HEIGHT;
    const endAt = (row: number) => {
      touch.current = UNTOUCHED;
      latest.current.turnTo(row);
    };
    const finger = heldFinger();
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant(event) {
        finger.take(event);
        const { pageY, timestamp } = event.nativeEvent;
        touch.current = { ...touch.current, from: pageY, at: pageY, timestamp };
      },
      onPanResponderMove(event) {
        const own = finger.in(event);
        if (!own || own.pageY === touch.current.at) return;
        const { from, at, timestamp, dragged } = touch.current;
        const moved = own.pageY - from;
        touch.current = {
          ...touch.current,
          at: own.pageY,
          speed: (own.pageY - at) / Math.max(1, event.nativeEvent.timestamp - timestamp),
          timestamp: event.nativeEvent.timestamp,
          movedAt: performance.now(),
          dragged: dragged || Math.abs(moved) > TAP_DISTANCE,
        };
        position.setValue(clamp(rowAfter(moved), -0.5, latest.current.last + 0.5));
      },
      onPanResponderEnd: (event) => void finger.liftedIn(event),
      onPanResponderRelease() {
        const { row, dragged, from, at, speed, movedAt } = touch.current;
        const fling = performance.now() - movedAt < REST_MS ? speed * FLING_MS : 0;
        endAt(dragged ? rowAfter(at - from + fling) : (row ?? chosen.current));
      },
      onPanResponderTerminate: () => endAt(chosen.current),
    });
  });

  return {
    position,
    handlers: responder.panHandlers,
    turnBy: (steps: number) => turnTo(chosen.current + steps),
    /** A row notes that the finger came down on it, and leaves the touch to the wheel. */
    touchRow(row: number) {
      touch.current = { ...UNTOUCHED, row };
      return false;
    },
  };
}
