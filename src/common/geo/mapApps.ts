import { settings } from "@/platform/settings";
import type { LngLat } from "@/records";
import { packageId } from "../constants/build";
import { withQuery } from "../request/address";
import { toGcj } from "./points";

interface MapApp {
  title: string;
  /** The address that starts this app's navigation to a position of our maps. */
  address(name: string, position: LngLat, now: number): string;
}

const gcjPair = (position: LngLat) => toGcj(position).reverse();

/** The navigation apps that are offered on a kind of phone. */
export function mapAppsOn(system: "android" | "ios"): MapApp[] {
  const baidu: MapApp = {
    title: "百度地图",
    address: (_name, position, date) =>
      withQuery("baidumap://map/navi", {
        location: gcjPair(position),
        coord_type: "gcj02",
        src: packageId,
        date,
      }),
  };
  const amap: MapApp = {
    title: "高德地图",
    // It takes WGS-84: dev=1 asks it to convert.
    address: (poiname, [lon, lat], date) =>
      withQuery(`${system}amap://navi`, { sourceApplication: "澄垄农场", poiname, lat, lon, dev: 1, date }),
  };
  const apple: MapApp = {
    title: "苹果地图",
    address: (_name, position, date) => withQuery(settings.appleMaps, { daddr: gcjPair(position), dirflg: "w", date }),
  };
  return system === "ios" ? [baidu, amap, apple] : [baidu, amap];
}
