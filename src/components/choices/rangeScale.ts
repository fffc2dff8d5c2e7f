import { clamp } from "@/common/utils/numbers";

export interface RangeScale {
  min: number;
  max: number;
  step: number;
}

/** Where a value lies on the scale, from 0 to 1. */
export const shareOf = (value: number, { min, max }: RangeScale) =>
  max > min ? clamp((value - min) / (max - min), 0, 1) : 0;

/** Moves one cursor to the step nearest to `wanted`, never off the scale or past its neighbour. */
export function moveCursor<Values extends readonly number[]>(
  values: Values,
  cursor: number,
  wanted: number,
  { min, max, step }: RangeScale,
): Values {
  // Rounded once more: three steps of 0.1 must make 0.3, as the user reads it and the server stores it.
  const stepped = Number((min + Math.round((wanted - min) / step) * step).toFixed(8));
  const onScale = wanted >= max ? max : clamp(stepped, min, max);
  const value = clamp(onScale, values[cursor - 1] ?? min, values[cursor + 1] ?? max);
  return values.map((other, index) => (index === cursor ? value : other)) as readonly number[] as Values;
}

/** After a drag from `touched` by `by`: the nearest cursor comes along, and of two that coincide the one free to follow. */
export function dragCursor<Values extends readonly number[]>(
  values: Values,
  touched: number,
  by: number,
  scale: RangeScale,
): Values {
  if (by === 0) return values;
  const distances = values.map((value) => Math.abs(value - touched));
  const nearest = Math.min(...distances);
  const cursor = by > 0 ? distances.lastIndexOf(nearest) : distances.indexOf(nearest);
  const from = scale.min + shareOf(values[cursor] ?? scale.min, scale) * (scale.max - scale.min);
  return moveCursor(values, cursor, from + by, scale);
}
