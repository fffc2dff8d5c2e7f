import { settings } from "@/platform/settings";
import type { PositionRecord } from "@/records";
import { distanceBetween } from "./measure";
import { toPoint } from "./points";

/** So far around its place, in metres, the demo has something to show. */
const REACH = 15_000;

const demoPlace = toPoint(...(settings.demoPlace.split(",") as [string, string]));

/** Where the user counts as being: in the demo among its farms, or the map would show them nothing. */
export function standpointOf(position: PositionRecord): PositionRecord {
  const { longitude, latitude } = position;
  if (!demoPlace || distanceBetween(demoPlace, [longitude, latitude]) <= REACH) return position;
  return { longitude: demoPlace[0], latitude: demoPlace[1] };
}
