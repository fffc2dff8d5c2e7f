import { bakedHours, Constants, Utils } from "@/common";

/** The phases' own colours are for bars: yellow and orange letters cannot be read on white. */
export const PHASE_LOOKS = {
  1: { ...Constants.BAKE.PHASE_INFO[1], picture: "BarnPhase1", ink: "#8F6A00" },
  2: { ...Constants.BAKE.PHASE_INFO[2], picture: "BarnPhase2", ink: "#B84A00" },
  3: { ...Constants.BAKE.PHASE_INFO[3], picture: "BarnPhase3", ink: Constants.BAKE.PHASE_INFO[3].color },
} as const;

const IDLE = { name: "", minHour: 0, maxHour: 0, picture: "BarnPhase0", ink: "#666666" } as const;

/** How far a run has come, by its start alone. `round` makes the whole percent of its phase. */
export function progressOf(start: number | null | undefined, idleColor: string, round: (percent: number) => number) {
  const phase = Utils.getBakePhase(start);
  if (!start || !phase) return { ...IDLE, phase, color: idleColor, hours: 0, percent: 100 };
  const look = PHASE_LOOKS[phase];
  const hours = bakedHours(start);
  const percent = round((100 * (hours - look.minHour)) / (look.maxHour - look.minHour));
  return { ...look, phase, hours, percent: Math.min(100, percent) };
}

export type Progress = ReturnType<typeof progressOf>;
