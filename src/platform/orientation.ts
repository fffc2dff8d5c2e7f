import { lockAsync, OrientationLock } from "expo-screen-orientation";
import { Dimensions } from "react-native";

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscape: OrientationLock.LANDSCAPE,
  any: OrientationLock.DEFAULT,
};

export type Orientation = keyof typeof locks;

/** Turns the screen and keeps it so; with "any" it follows the phone. */
export function lockOrientation(orientation: Orientation) {
  lockAsync(locks[orientation]).catch(() => {
    // A tablet in split view refuses; the app works either way.
  });
}

export function isLandscape(): boolean {
  const { width, height } = Dimensions.get("window");
  return width > height;
}

/** Calls `listener` whenever the screen may have turned, until the returned function is called. */
export function onTurn(listener: () => void): () => void {
  const subscription = Dimensions.addEventListener("change", listener);
  return () => subscription.remove();
}
