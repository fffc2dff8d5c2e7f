import { textIn } from "../../input";
import { route } from "../../route";
import { Series, sourcesOf } from "../../world/collected";
import { round } from "../../world/lists";
import { startOfDay } from "../../world/time";
import { readableDevice, readablePeriod } from "../device/readable";

const TEMPERATURE = 1;
/** Cooler days add nothing to a crop's growth. */
const ACTIVE_FROM = 10;

export const warmthRoutes = [
  // The sum of the days' mean temperatures; null where none was measured.
  route("GET /data/collection/v2/accumulated/temperature", (call) => {
    const { world, query, now } = call;
    const device = readableDevice(call, textIn(query, "device_id"));
    const [source] = sourcesOf(world, device);
    const days = source && new Series(world, source, now).statistics(...readablePeriod(call, device), startOfDay);
    const means = days?.[TEMPERATURE]?.map((day) => day[6] ?? 0);
    if (!means) return null;
    const sum = means.filter((mean) => mean >= ACTIVE_FROM).reduce((total, mean) => total + mean, 0);
    return round(sum, 2);
  }),
];
