import { BAKE, type BakePhase } from "../constants/barns";
import { HOUR } from "../utils/dates";

/** The whole hours that a run has lasted; none for a start that is still to come. Both times are epoch milliseconds. */
export const bakedHours = (startTime: number, until = Date.now()) =>
  Math.max(0, Math.trunc((until - startTime) / HOUR));

/** The curing phase of a barn whose drying begins at `startTime` (epoch milliseconds); null without one. */
export function getBakePhase(startTime?: number | null): BakePhase | null {
  if (!startTime) return null;
  const hours = bakedHours(startTime);
  return BAKE.PHASE_LIST.find((phase) => hours < BAKE.PHASE_INFO[phase].maxHour) ?? BAKE.PHASE_3;
}
