import { useEffect, useRef, useState } from "react";
import { Animated, PanResponder } from "react-native";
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

/** Turns a wheel with the finger. `position` counts rows; the choice is reported on release, before the wheel rests. */
export function useWheelTurn(index: number, last: number, onChange: (index: number) => void) {
  const [position] = useState(() => new Animated.Value(index));
  const chosen = useRef(index);
  const touch = useRef({ row: undefined as number | undefined, dragged: false, movedAt: 0 });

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
      touch.current = { row: undefined, dragged: false, movedAt: 0 };
      latest.current.turnTo(row);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => {
        touch.current.dragged ||= Math.abs(dy) > TAP_DISTANCE;
        touch.current.movedAt = performance.now();
        position.setValue(clamp(rowAfter(dy), -0.5, latest.current.last + 0.5));
      },
      onPanResponderRelease: (_, { dy, vy }) => {
        const { row, dragged, movedAt } = touch.current;
        const fling = performance.now() - movedAt < REST_MS ? vy * FLING_MS : 0;
        endAt(dragged ? rowAfter(dy + fling) : (row ?? chosen.current));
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
      touch.current.row = row;
      return false;
    },
  };
}
