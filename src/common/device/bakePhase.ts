import { BAKE, type BakePhase } from "../constants/barns";
import { HOUR } from "../utils/dates";

/** The curing phase of a barn whose drying began at `startTime` (epoch milliseconds); null when it has not begun. */
export function getBakePhase(startTime?: number | null): BakePhase | null {
  if (!startTime) return null;
  const hours = Math.trunc((Date.now() - startTime) / HOUR);
  const covers = (phase: BakePhase) =>
    BAKE.PHASE_INFO[phase].minHour <= hours && hours < BAKE.PHASE_INFO[phase].maxHour;
  return BAKE.PHASE_LIST.find(covers) ?? BAKE.PHASE_3;
}
