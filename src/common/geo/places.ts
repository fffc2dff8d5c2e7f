// The phone's position and the geocoder, in the frame of the maps.
import type { LngLat, ResultRecord } from "@/records";
import { parseAddress, parseCoord } from "./geocoding";
import { getLocation } from "./location";
import { fromBd, toPoint } from "./points";

const WGS_84 = 1;

/** Where the phone is; it explains a refusal to the user itself. */
export async function locate(hint?: Promise<unknown>): Promise<LngLat | undefined> {
  const position = await getLocation(hint);
  return toPoint(position?.longitude, position?.latitude);
}

/** Where an address lies: `data`, or else `msg`. */
export async function findPlace(address: string): Promise<ResultRecord<LngLat>> {
  const { code, msg, data } = await parseAddress(address);
  if (code !== 200) return { code, msg };
  const place = toPoint(data?.result?.location?.lng, data?.result?.location?.lat);
  return place ? { code, data: fromBd(place) } : { code: 401, msg: "地址查询失败" };
}

/** The address of a position in `data`; on failure `msg`. */
export async function addressAt([longitude, latitude]: LngLat): Promise<ResultRecord<string>> {
  const { code, msg, data } = await parseCoord(longitude, latitude, WGS_84);
  return { code, msg, data: data?.formatted_address };
}
