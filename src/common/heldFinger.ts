import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

/** Tells the one finger that holds something from all others, such as a palm that touches the screen meanwhile. */
export function heldFinger() {
  let held: number | string | undefined;
  const isHeld = ({ identifier }: NativeTouchEvent) => identifier === held;

  return {
    take({ nativeEvent }: GestureResponderEvent): void {
      held = nativeEvent.identifier;
    },
    /** Its touch, while it is down. */
    in: ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches.find(isHeld),
    /** Its last touch, if it is the one that lifts. From then on its number may go to another finger. */
    liftedIn({ nativeEvent }: GestureResponderEvent) {
      const last = nativeEvent.changedTouches.find(isHeld);
      if (last) held = undefined;
      return last;
    },
  };
}
