import { type GestureResponderEvent, PanResponder } from "react-native";
import type { Point } from "../grid";
import type { GridDrag } from "./GridDrag";

export const fingerOf = ({ nativeEvent }: GestureResponderEvent): Point => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

/**
 * Takes every touch while a cell is lifted. The handlers belong around the grid, not on the cell:
 * a quick mouse has left the cell before its first move is told.
 */
export const dragHandlers = (drag: GridDrag) =>
  PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      const taken = drag.isActive();
      drag.touchAgain(fingerOf(event));
      return taken;
    },
    onMoveShouldSetPanResponderCapture(event) {
      drag.move(fingerOf(event));
      return drag.isActive();
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (event) => drag.move(fingerOf(event)),
    onPanResponderRelease(event) {
      // A browser would follow the touch with a click, and that would switch the output under the finger.
      if ("cancelable" in event.nativeEvent && event.nativeEvent.cancelable) event.preventDefault();
      drag.release(fingerOf(event));
    },
    onPanResponderTerminate: () => drag.putDown(),
  }).panHandlers;
