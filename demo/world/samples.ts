import { DATA_TYPES } from "./dictionaries";
import { round } from "./lists";
import { mix } from "./random";
import { DAY, HOUR } from "./time";

interface Curve {
  mean: number;
  /** How far the value lies above its mean at `peakHour`. */
  swing: number;
  /** How much it varies: a little from sample to sample, more from day to day. */
  noise: number;
  digits: number;
  peakHour: number;
}

const curve = (mean: number, swing: number, noise: number, digits = 1, peakHour = 14): Curve => ({
  mean,
  swing,
  noise,
  digits,
  peakHour,
});

const RAIN = 5;
const LIGHT = 4;
const WIND_DIRECTION = 6;

const CURVES: Record<number, Curve> = {
  1: curve(0, 6, 2),
  2: curve(62, -18, 6),
  3: curve(1012, -1, 5),
  [LIGHT]: curve(0, 70_000, 9000, 0, 12),
  7: curve(2.6, 1.2, 1.4),
  8: curve(-7, 1, 2),
  9: curve(1, 1.5, 0.8, 1, 16),
  10: curve(34, -2, 4),
  13: curve(860, 20, 90, 0),
  16: curve(6.7, 0, 0.2),
  23: curve(12_000, 0, 4000, 0),
  29: curve(160, 30, 70, 0),
  30: curve(2.8, 1.2, 1.2),
  31: curve(3.4, 1.4, 1.4),
  32: curve(7, 1.4, 1),
  33: curve(2.7, 1, 0.8),
  34: curve(2, 0.6, 0.4, 0),
  36: curve(0.6, 0.3, 0.2),
  38: curve(560, -130, 50, 0),
};

/** The mean temperature of the days around a moment, in the air that a sensor hangs in. */
export type Climate = (local: number) => number;

/** These are curves around the climate instead of around a mean of their own. */
const TEMPERATURES = [1, 8, 9];
/** Colder than this it snows, which no rain gauge counts. */
const COLDEST_RAIN = 2;

/** From -1 to 1, changing smoothly from one whole step to the next. */
export function drift(key: number, steps: number) {
  const step = Math.floor(steps);
  const share = (1 - Math.cos((steps - step) * Math.PI)) / 2;
  return (mix(key, step) * (1 - share) + mix(key, step + 1) * share) * 2 - 1;
}

/** 1 at the peak hour, -1 twelve hours from it; `local` is a moment in local seconds. */
export const dailyWave = (local: number, peakHour = 14) => Math.cos(((local - peakHour * HOUR) / DAY) * 2 * Math.PI);

function shower(key: number, local: number) {
  const raining = mix(key, Math.floor(local / (3 * HOUR))) > 0.93;
  return raining ? round(mix(key, local) * 0.9, 1) : 0;
}

/** One of eight points of the compass in degrees, around a direction that turns slowly; 0 is a calm. */
function windDirection(key: number, local: number) {
  if (mix(key + 1, local) < 0.1) return 0;
  return 45 * Math.round(4.5 + 1.5 * drift(key, local / (6 * HOUR)) + 3 * (mix(key, local) - 0.5));
}

/** The formula of one data type of one sensor: from a moment in local seconds to its value. */
export function formulaOf(sensorKey: number, type: number, climate: Climate): (local: number) => number {
  const key = sensorKey + type;
  if (type === RAIN) return (local) => (climate(local) > COLDEST_RAIN ? shower(key, local) : 0);
  if (type === WIND_DIRECTION) return (local) => windDirection(key, local);
  const { min_range = 0, max_range = 200 } = DATA_TYPES.get(type) ?? {};
  const span = max_range - min_range;
  const { mean, swing, noise, digits, peakHour } = CURVES[type] ?? curve(min_range + span / 2, span / 50, span / 50);

  return (local) => {
    const wave = dailyWave(local, peakHour);
    const stray = 0.85 * drift(key, local / DAY) + 0.3 * (mix(key, local) - 0.5);
    // Clouds change the light only while the sun is up.
    const usual = TEMPERATURES.includes(type) ? climate(local) + mean : mean;
    const value = usual + swing * wave + noise * stray * (type === LIGHT ? wave : 1);
    return round(Math.min(max_range, Math.max(min_range, value)), digits);
  };
}
