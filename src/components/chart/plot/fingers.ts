import type { GestureResponderEvent, ViewProps } from "react-native";
import { directionOf } from "../../motion/sideways";
import type { Point } from "../shapes";

const HOLD_TIME = 150;

export interface Listener {
  /** A finger has tapped, rests or moves here. */
  onRead(at: Point): void;
  /** Two fingers have spread by `factor`, and their middle has moved from one place to another. */
  onPinch(factor: number, from: number, to: number): void;
  onLift(): void;
  onLock(locked: boolean): void;
}

/** A touch is undecided at first. Resting or going sideways it reads the chart; going up or down it is the page's. */
type Phase = "undecided" | "reading" | "pinching" | "none";

/** Tells reading from zooming and from scrolling, for the view that gets the `handlers`. */
export function followFingers(listener: { readonly current: Listener }) {
  let phase: Phase = "none";
  let origin: Point = [0, 0];
  let start: Point = [0, 0];
  let pinch: { middle: number; span: number } | undefined;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const holds = () => phase === "reading" || phase === "pinching";
  const placeOf = ({ pageX, pageY }: { pageX: number; pageY: number }): Point => [pageX - origin[0], pageY - origin[1]];

  function enter(next: Phase) {
    const held = holds();
    clearTimeout(rest);
    phase = next;
    if (holds() !== held) listener.current.onLock(holds());
  }

  function read(at: Point) {
    enter("reading");
    listener.current.onRead(at);
  }

  function follow({ nativeEvent }: GestureResponderEvent) {
    const [a, b] = nativeEvent.touches.map(placeOf);
    const before = pinch;
    pinch = a && b && { middle: (a[0] + b[0]) / 2, span: Math.max(1, Math.hypot(a[0] - b[0], a[1] - b[1])) };
    if (!a || phase === "none") return;
    if (pinch) {
      enter("pinching");
      if (before) listener.current.onPinch(pinch.span / before.span, before.middle, pinch.middle);
    } else if (phase === "reading") read(a);
    else if (phase === "undecided") {
      const direction = directionOf(a[0] - start[0], a[1] - start[1]);
      if (direction === "sideways") read(a);
      else if (direction === "upright") enter("none");
    }
  }

  function end() {
    enter("none");
    listener.current.onLift();
  }

  const handlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant({ nativeEvent: { pageX, pageY, locationX, locationY } }) {
      origin = [pageX - locationX, pageY - locationY];
      start = [locationX, locationY];
      enter("undecided");
      rest = setTimeout(() => read(start), HOLD_TIME);
    },
    onResponderStart: follow,
    onResponderMove: follow,
    // A pager around the chart asks before the move is reported here.
    onResponderTerminationRequest(event) {
      if (phase === "undecided") follow(event);
      return !holds();
    },
    onResponderRelease() {
      if (phase === "undecided") listener.current.onRead(start);
      end();
    },
    onResponderTerminate: end,
  } satisfies ViewProps;

  return { handlers, holds, stop: () => enter("none") };
}
