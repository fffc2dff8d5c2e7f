import { useEffect, useRef, useState } from "react";
import { Animated, type GestureResponderEvent, type LayoutRectangle, type View, type ViewProps } from "react-native";
import { glide } from "../../motion/useGlide";
import { useMouseWheel } from "./useMouseWheel";
import { keptInSight, type Point, type Size, WHOLE, type Zoom, zoomed } from "./zoom";

const DOUBLE_TAP_TIME = 300;
const DOUBLE_TAP_SCALE = 2.5;
/** A finger that travels further than this is not tapping. */
const TAP_SLACK = 10;
/** This much of the mouse wheel doubles or halves the picture. */
const WHEEL_DOUBLING = 300;

interface Grip extends Point {
  fingers: number;
  /** The distance between two fingers. */
  span: number;
}

/** Pinch, drag, double tap and mouse wheel for a picture that is fitted into `window`. */
export function useZoom(picture: Size | undefined, window: LayoutRectangle, onTap: () => void) {
  const view = useRef<View>(null);
  const zoom = useRef(WHOLE);
  const touch = useRef<{ grip?: Grip; travelled: number; followsTap?: boolean }>({ travelled: 0 });
  const firstTap = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [shown] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  const show = (wanted: Zoom, gently = false) => {
    zoom.current = picture ? keptInSight(wanted, picture, window) : WHOLE;
    for (const part of ["scale", "x", "y"] as const) {
      if (gently) glide(shown[part], zoom.current[part], 200).start();
      else shown[part].setValue(zoom.current[part]);
    }
  };

  const fromMiddle = ({ pageX, pageY }: { pageX: number; pageY: number }): Point => ({
    x: pageX - window.x - window.width / 2,
    y: pageY - window.y - window.height / 2,
  });

  const gripOf = ({ nativeEvent }: GestureResponderEvent): Grip => {
    const [a = fromMiddle(nativeEvent), b = a] = nativeEvent.touches.map(fromMiddle);
    const span = Math.hypot(a.x - b.x, a.y - b.y);
    return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, span, fingers: nativeEvent.touches.length };
  };

  const tapped = (at: Point) => {
    if (touch.current.followsTap) show(zoom.current.scale > 1 ? WHOLE : zoomed(WHOLE, DOUBLE_TAP_SCALE, at), true);
    else firstTap.current = setTimeout(onTap, DOUBLE_TAP_TIME);
  };

  useEffect(() => () => clearTimeout(firstTap.current), []);
  useMouseWheel(view, (distance, at) => show(zoomed(zoom.current, 2 ** (-distance / WHEEL_DOUBLING), fromMiddle(at))));

  const handlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant(event) {
      touch.current = { grip: gripOf(event), travelled: 0, followsTap: firstTap.current !== undefined };
      clearTimeout(firstTap.current);
      firstTap.current = undefined;
    },
    onResponderMove(event) {
      const [before, grip] = [touch.current.grip, gripOf(event)];
      touch.current.grip = grip;
      if (grip.fingers > 1) touch.current.travelled = Number.POSITIVE_INFINITY;
      if (before?.fingers !== grip.fingers) return;
      touch.current.travelled += Math.hypot(grip.x - before.x, grip.y - before.y);
      show(zoomed(zoom.current, before.span ? grip.span / before.span : 1, before, grip));
    },
    onResponderRelease({ nativeEvent }) {
      if (touch.current.travelled < TAP_SLACK) tapped(fromMiddle(nativeEvent));
    },
    // The row of pictures may take over only one finger on a picture that is seen whole.
    onResponderTerminationRequest: (event) => zoom.current.scale === 1 && gripOf(event).fingers < 2,
  } satisfies ViewProps;

  return { view, handlers, transform: [{ translateX: shown.x }, { translateY: shown.y }, { scale: shown.scale }] };
}
