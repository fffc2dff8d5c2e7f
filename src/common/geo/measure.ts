import type { Bounds, LngLat } from "@/records";
import { convertLatLng, EARTH_RADIUS, toRadians } from "./convertLatLng";

/** Metres along the earth's surface. */
export const distanceBetween = (from: LngLat, to: LngLat) => convertLatLng.distance(from[1], from[0], to[1], to[0]);

/** The radius in which to ask for what a view shows: half its diagonal in whole kilometres, at least 1. */
export const radiusOf = ({ ne, sw }: Bounds) => Math.max(1, Math.floor(distanceBetween(ne, sw) / 2000));

/** Square metres on the earth's surface inside an outline, whichever way round it runs. */
export function areaOf(vertices: readonly LngLat[]): number {
  // Each edge adds or takes away the strip between itself and the equator.
  const strips = vertices.map(([lng, lat], index) => {
    const [nextLng, nextLat] = vertices[(index + 1) % vertices.length] as LngLat;
    return (toRadians(nextLng - lng) * (Math.sin(toRadians(lat)) + Math.sin(toRadians(nextLat)))) / 2;
  });
  return Math.abs(strips.reduce((sum, strip) => sum + strip, 0)) * EARTH_RADIUS ** 2;
}
