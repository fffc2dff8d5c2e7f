// How warm it usually is at a place and a time of the year. Moments are local seconds.
import { DAY } from "./time";

const YEAR = 365.25;
/** The middle of January. */
const COLDEST_DAY = 15;
const SNUG = 20;

/** From -1 when the year is coldest to 1 when it is warmest. */
export const yearlyWave = (local: number) => -Math.cos(((local / DAY - COLDEST_DAY) / YEAR) * 2 * Math.PI);

/** The mean temperature of a day in the open: the further north, the colder the winter. */
export const outdoors = (latitude: number, local: number) =>
  19.8 - 0.17 * latitude + (0.62 * latitude - 9.3) * yearlyWave(local);

/** The same under glass, which is heated and shaded. */
export const underGlass = (latitude: number, local: number) => SNUG + 0.2 * (outdoors(latitude, local) - SNUG);

/** Sunrise and sunset in hours of the local clock. */
export function daylight(latitude: number, local: number) {
  const half = 6.05 + 0.0355 * latitude * yearlyWave(local);
  return { rise: 12.2 - half, set: 12.2 + half };
}
