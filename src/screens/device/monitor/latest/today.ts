import { Constants, collectedAt, collectedValues, numberOf, Utils } from "@/common";
import type { CollectDataRecord } from "@/records";

const { KV2, SWITCH_STATUS, TEMPERATURE, WIND_DIRECTION, WIND_LEVEL_DESC, WIND_SPEED_MS } = Constants;
const NEVER_MAIN = [SWITCH_STATUS, WIND_DIRECTION, WIND_LEVEL_DESC];

/** The data type that is shown large; none for a record without a value that makes a curve. */
export function mainTypeOf(record: CollectDataRecord | undefined, deviceType: number): number | undefined {
  const types = collectedValues(record)
    .map(({ type }) => type)
    .filter((type) => !NEVER_MAIN.includes(type));
  if (types.length === 0) return undefined;
  if (deviceType === KV2) return WIND_SPEED_MS;
  return types.includes(TEMPERATURE) ? TEMPERATURE : types[0];
}

interface CurvePoint {
  /** Such as "08:00". */
  time: string;
  value: number;
}

export interface Today {
  type: number;
  /** The first sample of each hour. */
  points: CurvePoint[];
  /** Of all samples, so they may lie outside the curve. */
  max: number;
  min: number;
}

/** The main value's course through a day's rows, given newest first; rows without a number for it are left out. */
export function todayOf(rows: readonly CollectDataRecord[], deviceType: number): Today | undefined {
  const newest = rows.find((row) => mainTypeOf(row, deviceType) !== undefined);
  const type = mainTypeOf(newest, deviceType);
  if (type === undefined) return undefined;

  const today: Today = { type, points: [], max: -Infinity, min: Infinity };
  for (const row of [...rows].reverse()) {
    const value = numberOf(row[type]);
    if (value === null) continue;
    today.max = Math.max(today.max, value);
    today.min = Math.min(today.min, value);
    const time = Utils.parseTime(collectedAt(row), "{h}:00");
    if (time && time !== today.points.at(-1)?.time) today.points.push({ time, value });
  }
  return Number.isFinite(today.max) ? today : undefined;
}

const WARMTH: readonly [below: number, color: string][] = [
  [-15, "#004FED"],
  [-7, "#03A4E9"],
  [-2, "#11C7E4"],
  [10, "#13DFBC"],
  [18, "#6BBF59"],
  [27, "#2B9A4E"],
  [35, "#FED403"],
  [45, "#FF9F10"],
];

/** The colour of a temperature curve that reaches this high. */
export const warmthColor = (degrees: number) => WARMTH.find(([below]) => degrees < below)?.[1] ?? "#FF5A10";
