import { type GestureResponderEvent, type NativeTouchEvent, PanResponder } from "react-native";
import type { Point } from "../grid";
import type { GridDrag } from "./GridDrag";

export const placeOf = ({ pageX, pageY }: NativeTouchEvent): Point => ({ x: pageX, y: pageY });

/**
 * Takes every touch while a cell is lifted. The handlers belong around the grid, not on the cell:
 * a quick mouse has left the cell before its first move is told.
 */
export function dragHandlers(drag: GridDrag) {
  const { carrier } = drag;
  let letGoAt: Point = { x: 0, y: 0 };
  const follow = (event: GestureResponderEvent) => {
    const touch = carrier.in(event);
    if (touch) drag.move(placeOf(touch));
  };

  return PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      const taken = drag.isActive();
      // A second finger, or a palm, changes nothing.
      if (event.nativeEvent.touches.length > 1) return taken;
      carrier.take(event);
      drag.touchAgain(placeOf(event.nativeEvent));
      return taken;
    },
    onMoveShouldSetPanResponderCapture(event) {
      follow(event);
      return drag.isActive();
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: follow,
    onPanResponderEnd(event) {
      const touch = carrier.liftedIn(event);
      if (touch) letGoAt = placeOf(touch);
    },
    onPanResponderRelease(event) {
      // A browser would follow the touch with a click, and that would switch the output under the finger.
      if ("cancelable" in event.nativeEvent && event.nativeEvent.cancelable) event.preventDefault();
      drag.release(letGoAt);
    },
    onPanResponderTerminate: () => drag.putDown(),
  }).panHandlers;
}
