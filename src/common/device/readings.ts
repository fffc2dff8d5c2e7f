import { BATTERY_NODE, GATEWAY, KV1, KV2, POWERED_NODE, PW1, RX1, SNARE4, Z1 } from "../constants/devices";
import { clamp } from "../utils/numbers";

type Reading = number | string | null | undefined;

/** `level` indexes `BATTERY_ICONS`; it is null when the reading is not a number. */
type BatteryInfo = { level: number; percent: number } | { level: null; percent?: undefined };

const REPORTS_PERCENT = [KV1, KV2, PW1, SNARE4];
const VOLTS: Record<number, [empty: number, full: number]> = {
  [RX1]: [6.6, 8.4],
  [GATEWAY]: [6.6, 8.4],
  [Z1]: [6.6, 8.4],
  [BATTERY_NODE]: [5.5, 6.7],
  [POWERED_NODE]: [3.5, 4.2],
};

/** Whether the battery reading of this type is a percentage. */
export const reportsPercent = (deviceType: number) => REPORTS_PERCENT.includes(deviceType);

/** The charge of a device from its reading, which by type is a percentage, volts or a fraction of 1. */
export function calcBattery(reading: Reading, deviceType: number): BatteryInfo {
  const value = Number(reading);
  if (Number.isNaN(value)) return { level: null };
  if (reportsPercent(deviceType)) return { level: clamp(Math.ceil(value / 10), 0, 10), percent: value };

  const [empty, full] = VOLTS[deviceType] ?? [0, 1];
  const fraction = clamp((value - empty) / (full - empty), 0, 1);
  return { level: Math.ceil(fraction * 10), percent: Math.trunc(fraction * 100) };
}

type SignalKind = "normal" | "lora" | "gateway";

/** The lowest readings that reach level 4, 3, 2 and 1: dBm, and the modem's own figure for a gateway. */
const SIGNAL_STEPS: Record<string, number[]> = {
  normal: [-70, -80, -90, -100],
  lora: [-30, -50, -80],
  gateway: [31, 2, 1],
};

/** The strength of a signal; `level` indexes `SIGNAL_ICONS` and is null for an unknown kind. */
export function calcSignal(reading: Reading, kind: string = "normal"): { level: number | null } {
  const steps = SIGNAL_STEPS[kind];
  if (!steps) return { level: null };
  const value = Number.parseInt(String(reading), 10);
  const reached = steps.findIndex((step) => value >= step);
  return { level: 4 - (reached < 0 ? steps.length : reached) };
}

/** The kind of signal that a device type reports. */
export function getSignalType(deviceType: number): SignalKind {
  if (deviceType === GATEWAY) return "gateway";
  return deviceType === BATTERY_NODE || deviceType === POWERED_NODE ? "lora" : "normal";
}
