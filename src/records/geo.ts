/** A position as the maps take it: WGS-84 degrees, longitude first. */
export type LngLat = [longitude: number, latitude: number];

/** A box by its north-east and south-west corners. */
export interface Bounds {
  ne: LngLat;
  sw: LngLat;
}

/** What the coordinate conversions answer; the frame is the conversion's own. */
export interface LatLon {
  lat: number;
  lon: number;
}

/** Where the phone is, in WGS-84 degrees. */
export interface PositionRecord {
  latitude: number;
  longitude: number;
}

/** Why there is no position: the service is off, the permission is missing, or no fix came in time. */
export type LocationFailure = "UNAVAILABLE" | "UNAUTHORIZED" | "TIMEOUT";
