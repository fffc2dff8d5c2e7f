import * as Location from "expo-location";
import type { LocationFailure, PositionRecord } from "@/records";

const accuracy = Location.Accuracy.High;

/** One precise fix; asks for the permission when it is still open. The time limit starts after that question. */
export async function currentPosition(timeLimit: number): Promise<PositionRecord | LocationFailure> {
  try {
    if (!(await Location.hasServicesEnabledAsync())) return "UNAVAILABLE";
    if (!(await Location.requestForegroundPermissionsAsync()).granted) return "UNAUTHORIZED";
    const tooLate = new Promise<"TIMEOUT">((resolve) => setTimeout(resolve, timeLimit, "TIMEOUT"));
    return await Promise.race([Location.getCurrentPositionAsync({ accuracy }).then(({ coords }) => coords), tooLate]);
  } catch {
    return "TIMEOUT";
  }
}

/** Follows the phone until the returned function is called. It never asks: without the permission it stays silent. */
export function watchPosition(listener: (position: PositionRecord) => void): () => void {
  const options = { accuracy, distanceInterval: 3, mayShowUserSettingsDialog: false };
  const watching = Location.getForegroundPermissionsAsync()
    .then(({ granted }) =>
      granted ? Location.watchPositionAsync(options, ({ coords }) => listener(coords)) : undefined,
    )
    .catch(() => undefined);
  return () => void watching.then((watch) => watch?.remove());
}
