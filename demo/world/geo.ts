// The service's own conversions. The app's are not used: a mistake made on both sides would cancel out.
export type Point = { lat: number; lon: number };

const { PI, sin, cos, sqrt, abs, atan2, hypot } = Math;
const AXIS = 6378245;
const ECCENTRICITY_SQUARED = 0.006693421622965943;
const BD_PI = (PI * 3000) / 180;

const outsideChina = ({ lat, lon }: Point) => lon < 72.004 || lon > 137.8347 || lat < 0.8293 || lat > 55.8271;

/** The sum of sine waves given as [amplitude, half period]. */
const waves = (at: number, ...terms: [number, number][]) =>
  (terms.reduce((sum, [amplitude, half]) => sum + amplitude * sin((at / half) * PI), 0) * 2) / 3;

export function wgsToGcj(point: Point): Point {
  if (outsideChina(point)) return point;
  const x = point.lon - 105;
  const y = point.lat - 35;
  const ripple = waves(x, [20, 1 / 6], [20, 1 / 2]);
  const northTrend = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x));
  const eastTrend = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x));
  const north = northTrend + ripple + waves(y, [20, 1], [40, 3], [160, 12], [320, 30]);
  const east = eastTrend + ripple + waves(x, [20, 1], [40, 3], [150, 12], [300, 30]);
  const radians = (point.lat / 180) * PI;
  const flat = 1 - ECCENTRICITY_SQUARED * sin(radians) ** 2;
  return {
    lat: point.lat + (north * 180 * flat ** 1.5) / (AXIS * (1 - ECCENTRICITY_SQUARED) * PI),
    lon: point.lon + (east * 180 * sqrt(flat)) / (AXIS * cos(radians) * PI),
  };
}

export function gcjToBd({ lat, lon }: Point): Point {
  const radius = hypot(lon, lat) + 0.00002 * sin(lat * BD_PI);
  const angle = atan2(lat, lon) + 0.000003 * cos(lon * BD_PI);
  return { lat: radius * sin(angle) + 0.006, lon: radius * cos(angle) + 0.0065 };
}

/** Both conversions shift a point by nearly the same amount as its neighbours, so a few corrections undo them. */
const inverseOf = (convert: (point: Point) => Point) => (target: Point) => {
  let guess = target;
  for (let round = 0; round < 4; round++) {
    const reached = convert(guess);
    guess = { lat: guess.lat + target.lat - reached.lat, lon: guess.lon + target.lon - reached.lon };
  }
  return guess;
};

export const gcjToWgs = inverseOf(wgsToGcj);
export const bdToGcj = inverseOf(gcjToBd);

const METRES_PER_DEGREE = 111_195;
const eastScale = (lat: number) => METRES_PER_DEGREE * cos((lat / 180) * PI);

/** The point so many metres to the east and north. */
export const moved = ({ lat, lon }: Point, east: number, north: number): Point => ({
  lat: lat + north / METRES_PER_DEGREE,
  lon: lon + east / eastScale(lat),
});

/** Metres between two points; good enough within one country. */
export const distance = (a: Point, b: Point) =>
  hypot((a.lat - b.lat) * METRES_PER_DEGREE, (a.lon - b.lon) * eastScale((a.lat + b.lat) / 2));
