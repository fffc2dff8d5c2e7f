import type { LocationFailure, PositionRecord } from "@/records";

let watches = 0;

const recordOf = ({ coords: { latitude, longitude } }: GeolocationPosition): PositionRecord => ({
  latitude,
  longitude,
});

function failureOf({ code, PERMISSION_DENIED, POSITION_UNAVAILABLE }: GeolocationPositionError): LocationFailure {
  if (code === PERMISSION_DENIED) return "UNAUTHORIZED";
  return code === POSITION_UNAVAILABLE ? "UNAVAILABLE" : "TIMEOUT";
}

/** One precise fix; the browser asks for the permission when it is still open. */
export async function currentPosition(timeLimit: number): Promise<PositionRecord | LocationFailure> {
  if (!navigator.geolocation) return "UNAVAILABLE";
  return new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(recordOf(position)),
      (error) => resolve(failureOf(error)),
      // While a watch runs, browsers give no new fix until the device moves: the last one has to do.
      { enableHighAccuracy: true, timeout: timeLimit, maximumAge: watches > 0 ? Infinity : 0 },
    ),
  );
}

async function startWatch(listener: (position: PositionRecord) => void): Promise<() => void> {
  const { state } = await navigator.permissions.query({ name: "geolocation" });
  if (state !== "granted") return () => {};
  const id = navigator.geolocation.watchPosition((position) => listener(recordOf(position)));
  watches++;
  return () => {
    navigator.geolocation.clearWatch(id);
    watches--;
  };
}

/** Follows the device until the returned function is called. It never asks: without the permission it stays silent. */
export function watchPosition(listener: (position: PositionRecord) => void): () => void {
  const watching = startWatch(listener).catch(() => undefined);
  return () => void watching.then((stop) => stop?.());
}
