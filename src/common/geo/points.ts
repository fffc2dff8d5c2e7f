import type { LatLon, LngLat } from "@/records";
import { convertLatLng } from "./convertLatLng";

function degreesOf(value: unknown, limit: number): number | undefined {
  const degrees = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
  return typeof degrees === "number" && Math.abs(degrees) <= limit ? degrees : undefined;
}

/** The guard of every position from outside: numbers or number texts in, a pair on the earth out. 0/0 is no place. */
export function toPoint(longitude: unknown, latitude: unknown): LngLat | undefined {
  const [lng, lat] = [degreesOf(longitude, 180), degreesOf(latitude, 90)];
  return lng === undefined || lat === undefined || (lng === 0 && lat === 0) ? undefined : [lng, lat];
}

const through =
  (convert: (lat: number, lon: number) => LatLon) =>
  ([longitude, latitude]: LngLat): LngLat => {
    const { lat, lon } = convert(latitude, longitude);
    return [lon, lat];
  };

/** A position of the map in GCJ-02. */
export const toGcj = through(convertLatLng.gcj_encrypt);

/** A GCJ-02 position on the map. */
export const fromGcj = through(convertLatLng.gcj_decrypt);

/** A BD-09 position on the map. */
export const fromBd = (position: LngLat): LngLat => fromGcj(through(convertLatLng.bd_decrypt)(position));
