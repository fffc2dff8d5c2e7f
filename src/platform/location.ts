import { type GeolocationPosition, LocationManager } from "@maplibre/maplibre-react-native";
import * as Location from "expo-location";
import { Platform } from "react-native";
import type { LocationFailure, PositionRecord } from "@/records";

type Listener = (position: PositionRecord) => void;

const accuracy = Location.Accuracy.High;

/**
 * On Android expo-location gets its fixes from Google's services, which most phones in China lack.
 * The map library asks the system itself.
 */
function followOnAndroid(listener: Listener): () => void {
  let listening = false;
  const hear = ({ coords }: GeolocationPosition) => listening && listener(coords);
  // A new listener is at once told the last fix, however old that is.
  LocationManager.addListener(hear);
  listening = true;
  return () => LocationManager.removeListener(hear);
}

function nextFix(timeLimit: number): Promise<PositionRecord | "TIMEOUT"> {
  let stop: (() => void) | undefined;
  return new Promise<PositionRecord | "TIMEOUT">((resolve, reject) => {
    setTimeout(resolve, timeLimit, "TIMEOUT");
    if (Platform.OS === "android") stop = followOnAndroid(resolve);
    else Location.getCurrentPositionAsync({ accuracy }).then(({ coords }) => resolve(coords), reject);
  }).finally(() => stop?.());
}

async function follow(listener: Listener): Promise<() => void> {
  if (Platform.OS === "android") return followOnAndroid(listener);
  const watch = await Location.watchPositionAsync({ accuracy, distanceInterval: 3 }, ({ coords }) => listener(coords));
  return () => watch.remove();
}

/** One precise fix; asks for the permission when it is still open. The time limit starts after that question. */
export async function currentPosition(timeLimit: number): Promise<PositionRecord | LocationFailure> {
  try {
    if (!(await Location.hasServicesEnabledAsync())) return "UNAVAILABLE";
    if (!(await Location.requestForegroundPermissionsAsync()).granted) return "UNAUTHORIZED";
    return await nextFix(timeLimit);
  } catch {
    return "TIMEOUT";
  }
}

/** Follows the phone until the returned function is called. It never asks: without the permission it stays silent. */
export function watchPosition(listener: Listener): () => void {
  const watching = Location.getForegroundPermissionsAsync()
    .then(({ granted }) => (granted ? follow(listener) : undefined))
    .catch(() => undefined);
  return () => void watching.then((stop) => stop?.());
}
