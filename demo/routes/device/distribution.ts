import { numberIn, textIn } from "../../input";
import { type Call, route } from "../../route";
import { addressParts, deviceBasics } from "../../views/device";
import type { Device } from "../../world/devices";
import { distance } from "../../world/geo";
import { liesIn } from "../../world/regions";

/** The devices that a user can come across: those that have an owner and whose data they may see. */
const discoverable = ({ world, user }: Call) =>
  world.devicesWhere((device) => device.owner_id !== null && world.mayRead(user, device));

const placed = (call: Call) => discoverable(call).filter(({ gps_x, gps_y }) => gps_x !== null && gps_y !== null);

function devicePoint({ world, user }: Call, device: Device, written: (degrees: unknown) => number | string) {
  const owner = world.relation(user, device);
  return { ...deviceBasics(device), gps_x: written(device.gps_x), gps_y: written(device.gps_y), owner };
}

export const deviceDistributionRoutes = [
  route("GET /device/distribution", (call) => {
    const middle = { lon: numberIn(call.query, "gps_x"), lat: numberIn(call.query, "gps_y") };
    const metres = numberIn(call.query, "radius") * 1000;
    return placed(call)
      .filter(({ gps_x, gps_y }) => distance(middle, { lon: Number(gps_x), lat: Number(gps_y) }) <= metres)
      .map((device) => devicePoint(call, device, Number));
  }),

  route("GET /device/distribution/region/:region_id", (call) =>
    placed(call)
      .filter((device) => liesIn(device.region_id, call.params.region_id))
      .map((device) => devicePoint(call, device, String)),
  ),

  route("GET /device/common/search/without/data", (call) => {
    const name = textIn(call.query, "name");
    return discoverable(call)
      .filter((device) => device.name?.includes(name))
      .map((device) => ({
        ...deviceBasics(device),
        ...addressParts(device),
        location_longitude: device.gps_x,
        location_latitude: device.gps_y,
      }));
  }),
];
