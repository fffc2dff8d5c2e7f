import { lockAsync, OrientationLock } from "expo-screen-orientation";

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE };

/** Turns the screen and keeps it so. */
export function lockOrientation(orientation: keyof typeof locks) {
  lockAsync(locks[orientation]).catch(() => {
    // A tablet in split view refuses; the app works either way.
  });
}
