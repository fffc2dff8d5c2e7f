// Three frames meet in the app: WGS-84 (satellites, farm and device points, the maps), GCJ-02 (land outlines)
// and BD-09 (the geocoder). Every function here takes the latitude first.
import type { LatLon } from "@/records";

const { PI, abs, asin, atan, atan2, cos, exp, hypot, log, min, sin, sqrt, tan } = Math;
const x_pi = (PI * 3000) / 180;

const SEMI_MAJOR_AXIS = 6378245;
const ECCENTRICITY_SQUARED = 0.006693421622965943;
const BD_OFFSET = { lat: 0.006, lon: 0.0065 };
const HALF_CIRCUMFERENCE = 20037508.34;

/** In metres. */
export const EARTH_RADIUS = 6371000;

export const toRadians = (degrees: number) => (degrees * PI) / 180;

/** GCJ-02 equals WGS-84 outside this box. */
const outOfChina = (lat: number, lon: number) => lon < 72.004 || lon > 137.8347 || lat < 0.8293 || lat > 55.8271;

const twoThirds = (value: number) => (2 * value) / 3;
const ripple = (x: number) => twoThirds(20 * sin(6 * PI * x) + 20 * sin(2 * PI * x));
const swell = (value: number) => twoThirds(20 * sin(PI * value) + 40 * sin((PI * value) / 3));

function transformLat(x: number, y: number): number {
  const slope = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x));
  return slope + ripple(x) + swell(y) + twoThirds(160 * sin((PI * y) / 12) + 320 * sin((PI * y) / 30));
}

function transformLon(x: number, y: number): number {
  const slope = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x));
  return slope + ripple(x) + swell(x) + twoThirds(150 * sin((PI * x) / 12) + 300 * sin((PI * x) / 30));
}

/** By how many degrees GCJ-02 lies off WGS-84 at a point. */
function delta(lat: number, lon: number): LatLon {
  if (outOfChina(lat, lon)) return { lat: 0, lon: 0 };
  const radLat = (lat / 180) * PI;
  const magic = 1 - ECCENTRICITY_SQUARED * sin(radLat) ** 2;
  const meridianRadius = (SEMI_MAJOR_AXIS * (1 - ECCENTRICITY_SQUARED)) / (magic * sqrt(magic));
  const parallelRadius = (SEMI_MAJOR_AXIS / sqrt(magic)) * cos(radLat);
  return {
    lat: (180 * transformLat(lon - 105, lat - 35)) / (meridianRadius * PI),
    lon: (180 * transformLon(lon - 105, lat - 35)) / (parallelRadius * PI),
  };
}

/** WGS-84 to GCJ-02. */
function gcj_encrypt(lat: number, lon: number): LatLon {
  const offset = delta(lat, lon);
  return { lat: lat + offset.lat, lon: lon + offset.lon };
}

/** GCJ-02 to WGS-84 in one step; up to a few metres off. */
function gcj_decrypt(lat: number, lon: number): LatLon {
  const offset = delta(lat, lon);
  return { lat: lat - offset.lat, lon: lon - offset.lon };
}

/** GCJ-02 to WGS-84 by search, to a billionth of a degree. */
function gcj_decrypt_exact(lat: number, lon: number): LatLon {
  // The offset changes slowly, so taking off the remaining error arrives within a few passes.
  let guess = { lat, lon };
  for (let pass = 0; pass < 30; pass++) {
    const reached = gcj_encrypt(guess.lat, guess.lon);
    const error = { lat: reached.lat - lat, lon: reached.lon - lon };
    if (abs(error.lat) < 1e-9 && abs(error.lon) < 1e-9) break;
    guess = { lat: guess.lat - error.lat, lon: guess.lon - error.lon };
  }
  return guess;
}

/** The warp between GCJ-02 and BD-09, forwards (1) or backwards (-1). */
function warp(y: number, x: number, direction: 1 | -1): LatLon {
  const radius = hypot(x, y) + direction * 0.00002 * sin(y * x_pi);
  const angle = atan2(y, x) + direction * 0.000003 * cos(x * x_pi);
  return { lat: radius * sin(angle), lon: radius * cos(angle) };
}

/** GCJ-02 to BD-09. */
function bd_encrypt(lat: number, lon: number): LatLon {
  const warped = warp(lat, lon, 1);
  return { lat: warped.lat + BD_OFFSET.lat, lon: warped.lon + BD_OFFSET.lon };
}

/** BD-09 to GCJ-02. */
const bd_decrypt = (lat: number, lon: number): LatLon => warp(lat - BD_OFFSET.lat, lon - BD_OFFSET.lon, -1);

/** Degrees to Web Mercator metres: `lat` is the northing, `lon` the easting. */
const mercator_encrypt = (lat: number, lon: number): LatLon => ({
  lat: (log(tan(((90 + lat) * PI) / 360)) / PI) * HALF_CIRCUMFERENCE,
  lon: (lon * HALF_CIRCUMFERENCE) / 180,
});

/** Web Mercator metres to degrees. */
const mercator_decrypt = (northing: number, easting: number): LatLon => ({
  lat: (180 / PI) * (2 * atan(exp((northing / HALF_CIRCUMFERENCE) * PI)) - PI / 2),
  lon: (easting / HALF_CIRCUMFERENCE) * 180,
});

/** The great-circle distance in metres; the haversine form keeps its digits for points that lie close. */
function distance(latA: number, lonA: number, latB: number, lonB: number): number {
  const haversine = (degrees: number) => sin(toRadians(degrees) / 2) ** 2;
  const share = haversine(latB - latA) + cos(toRadians(latA)) * cos(toRadians(latB)) * haversine(lonB - lonA);
  return 2 * EARTH_RADIUS * asin(sqrt(min(1, share)));
}

/** Conversions between the coordinate frames. */
export const convertLatLng = {
  gcj_encrypt,
  gcj_decrypt,
  gcj_decrypt_exact,
  bd_encrypt,
  bd_decrypt,
  mercator_encrypt,
  mercator_decrypt,
  distance,
  outOfChina,
};
