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
export function moveCursor(values: readonly number[], cursor: number, wanted: number, scale: RangeScale): number[] {
  const { min, max, step } = scale;
  // Rounded once more: three steps of 0.1 must make 0.3, as the user reads it and the server stores it.
  const stepped = Number((min + Math.round((wanted - min) / step) * step).toFixed(8));
  const onScale = wanted >= max ? max : clamp(stepped, min, max);
  const value = clamp(onScale, values[cursor - 1] ?? min, values[cursor + 1] ?? max);
  return values.map((other, index) => (index === cursor ? value : other));
}

/** The cursor that a drag from `touched` takes along: the nearest, and of two that coincide the one free to follow. */
export function cursorAt(values: readonly number[], touched: number, direction: number): number {
  const distances = values.map((value) => Math.abs(value - touched));
  const nearest = Math.min(...distances);
  return direction > 0 ? distances.lastIndexOf(nearest) : distances.indexOf(nearest);
}
