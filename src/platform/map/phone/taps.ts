import type { GestureResponderEvent, ViewProps } from "react-native";
import type { ScreenPoint } from "../types";

/** A finger that travels further than this is moving the map. */
const SLACK = 10;

/**
 * Tells of each tap, also of both in a quick double tap: two corners of an outline. The map's own presses don't, since
 * Android's detector keeps back the first tap until no second can follow, and drops both when one does.
 */
export function followTaps(onTap: (point: ScreenPoint) => void): ViewProps {
  let start: { pageX: number; pageY: number } | undefined;
  const drop = () => {
    start = undefined;
  };
  return {
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      start = nativeEvent.touches.length > 1 ? undefined : nativeEvent;
    },
    onTouchMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      if (start && Math.hypot(pageX - start.pageX, pageY - start.pageY) > SLACK) drop();
    },
    onTouchCancel: drop,
    onTouchEnd({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) {
      if (start) onTap([locationX, locationY]);
      drop();
    },
  };
}
