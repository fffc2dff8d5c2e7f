import { hide, preventAutoHideAsync } from "expo-splash-screen";

/** Keeps the splash screen up until `hideSplash`. */
export function holdSplash() {
  preventAutoHideAsync().catch(() => {
    // It has gone already, as after a reload of the script.
  });
}

export const hideSplash = () => hide();
