import type { Values } from "./samples";

/** Each is null where there was no number. */
export type Figures = Record<"sum" | "avg" | "max" | "min", number | null>;

export const NO_FIGURES: Figures = { sum: null, avg: null, max: null, min: null };

/** The figures of the numbers among the values; what is missing counts for none of them. */
export function figuresOf(values: Values): Figures {
  const numbers = values.filter((value) => value !== null);
  if (numbers.length === 0) return NO_FIGURES;
  const sum = numbers.reduce((total, value) => total + value);
  // A day of seconds has more values than a call takes arguments.
  const max = numbers.reduce((highest, value) => Math.max(highest, value));
  const min = numbers.reduce((lowest, value) => Math.min(lowest, value));
  return { sum, avg: sum / numbers.length, max, min };
}

/** The figures of several days or months, each from its own column. */
export const figuresOfColumns = (columns: Record<"sum" | "average" | "max" | "min", Values>): Figures => ({
  sum: figuresOf(columns.sum).sum,
  avg: figuresOf(columns.average).avg,
  max: figuresOf(columns.max).max,
  min: figuresOf(columns.min).min,
});
