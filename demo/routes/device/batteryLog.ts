import { page } from "../../reply";
import { route } from "../../route";
import type { Device } from "../../world/devices";
import { range, round } from "../../world/lists";
import { hash } from "../../world/random";
import { dailyWave, drift } from "../../world/samples";
import { DAY, HOUR, MINUTE, zoneOffset } from "../../world/time";
import { readableDevice, readablePeriod } from "./readable";

const KEPT_DAYS = 3;

/** The panel follows the sun and the clouds; the battery is fullest in the afternoon and sinks through the night. */
function powerAt({ device_id, battery_level }: Device, collect_time: number) {
  const local = collect_time + zoneOffset(collect_time);
  const sun = Math.max(0, dailyWave(local, 12)) ** 0.3;
  return {
    collect_time,
    battery_level: round(battery_level * (0.96 + 0.04 * dailyWave(local, 16)), 2),
    photovoltaic_voltage: round(sun * (13 + drift(hash(device_id), local / HOUR)), 2),
  };
}

export const batteryLogRoutes = [
  // A row for every minute, newest first.
  route("GET /device/back/admin/device/battery/log/:device_id/:device_type", (call) => {
    const { world, params, query, now } = call;
    const device = readableDevice(call, params.device_id);
    const [from, to] = readablePeriod(call, device);
    const lastHeard = device.status === "unused" ? 0 : device.status === "offline" ? world.seededAt - 2 * DAY : now;
    const oldest = Math.ceil(Math.max(from, world.day(1 - KEPT_DAYS)) / MINUTE);
    const newest = Math.floor(Math.min(to, lastHeard) / MINUTE);
    const minutes = newest < oldest ? [] : range(oldest, newest).reverse();
    const rows = minutes.map((minute) => powerAt(device, minute * MINUTE));
    return page(rows, query);
  }),
];
