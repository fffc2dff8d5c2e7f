import { useAppEvent } from "@/common";
import type { Point } from "./steering";

/** Hears the taps on the background of this device's page, and not those on another device's page above it. */
export function useBackgroundPress(deviceID: string, onPress: (point: Point) => unknown) {
  useAppEvent("device_monitor_background_press", (tap) => {
    if (tap.device_id === deviceID) onPress(tap);
  });
}
