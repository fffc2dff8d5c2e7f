import { textIn } from "../../input";
import { page } from "../../reply";
import { route } from "../../route";
import type { World } from "../../world";
import { type Device, TYPE } from "../../world/devices";
import { range } from "../../world/lists";
import { readableDevice, readablePeriod } from "../device/readable";

const KEPT_DAYS = 40;
const CAMERAS: number[] = [TYPE.monitor, TYPE.panorama, TYPE.cropCamera];

/** One film for each past day, newest first. D020001 has one without a poster and one with neither poster nor film. */
function filmsOf(world: World, { device_id, device_type, status }: Device) {
  if (!CAMERAS.includes(device_type) || status === "unused") return [];
  return range(status === "offline" ? 3 : 1, KEPT_DAYS).map((daysAgo) => {
    const day = world.day(-daysAgo);
    const lacks = (...days: number[]) => device_id === "D020001" && days.includes(daysAgo);
    const file = (ending: string) => world.media(`film-${device_id}-${day}.${ending}`);
    return { 0: day, 11: lacks(2, 3) ? "" : file("jpg"), 12: lacks(3) ? "" : file("mp4") };
  });
}

export const filmRoutes = [
  route("GET /data/collection/v2/video", (call) => {
    const device = readableDevice(call, textIn(call.query, "device_id"));
    const [from, to] = readablePeriod(call, device);
    const films = filmsOf(call.world, device).filter((film) => film[0] >= from && film[0] <= to);
    return page(films, call.query);
  }),
];
