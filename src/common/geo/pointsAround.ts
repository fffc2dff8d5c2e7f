import type { MapRegion } from "@/platform/map/types";
import { request } from "../request";
import { radiusOf } from "./measure";

/** Asks for the devices in the circle of a view. */
export function devicesAround(region: MapRegion) {
  const [gps_x, gps_y] = region.center;
  const query = { gps_x, gps_y, radius: radiusOf(region) };
  return request("getDevicesByCircleArea", { query });
}

/** Asks for the farms in the circle of a view. */
export function farmsAround(region: MapRegion) {
  const [gpsX, gpsY] = region.center;
  const query = { gpsX, gpsY, distance: radiusOf(region) };
  return request("getFarmsByCircleArea", { query });
}
