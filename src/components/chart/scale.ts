import type { Series, ValueAxis } from "./spec";

const GAPS = 4;
const WHOLE_STEPS = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 12, 15, 20];
/** Fewer than the whole ones: nobody reads 24.8, 25.6, 26.4 at a glance. */
const DECIMAL_STEPS = [1, 2, 2.5, 5, 10, 20];
/** Up to this many categories, the eye notices labels that lie unevenly apart. */
const COUNTABLE = 40;

/** The first and the last index of a run of categories. */
export type Span = readonly [first: number, last: number];

/** Removes what binary fractions leave behind: 0.30000000000000004 is 0.3. */
const tidy = (value: number) => Number(value.toPrecision(12));

export const isValue = (value: unknown): value is number => Number.isFinite(value);

/** The lowest and the highest of the values; undefined when there are none. */
export function extentOf(
  values: Series["values"],
  [first, last]: Span = [0, values.length - 1],
): [low: number, high: number] | undefined {
  let [low, high] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
  for (let index = first; index <= last; index++) {
    const value = values[index];
    if (!isValue(value)) continue;
    if (value < low) low = value;
    if (value > high) high = value;
  }
  return low <= high ? [low, high] : undefined;
}

/** What an axis has to span: never a single value. */
function rangeOf(lowest: number, highest: number, { min, max }: ValueAxis): [low: number, high: number] {
  const [low, high] = [min ?? lowest, max ?? highest];
  if (tidy(low) < tidy(high)) return [low, high];
  const only = min ?? max ?? low;
  const air = Math.abs(only) / 10 || 1;
  if (max !== undefined) return [max - air, max];
  return [min ?? (only === 0 ? 0 : only - air), only + air];
}

/** Exactly five round values, evenly apart and ascending, that enclose the values or end where the axis is fixed. */
export function evenTicks(lowest: number, highest: number, axis: ValueAxis = {}): number[] {
  const [low, high] = rangeOf(lowest, highest, axis);
  // In whole steps, or a tick at zero would be left as 1e-17.
  const ticksFrom = (start: number, step: number) =>
    Array.from({ length: GAPS + 1 }, (_, index) => tidy((tidy(start / step) + index) * step));
  const exact = ticksFrom(low, (high - low) / GAPS);
  if (axis.min !== undefined && axis.max !== undefined) return exact;

  const magnitude = Math.max(10 ** Math.floor(Math.log10((high - low) / GAPS)), axis.whole ? 1 : 0);
  const candidates = (magnitude < 1 ? DECIMAL_STEPS : WHOLE_STEPS)
    .map((factor) => factor * magnitude)
    .filter((step) => !axis.whole || Number.isInteger(step))
    .map((step) => {
      const start = axis.max === undefined ? Math.floor(tidy(low / step)) * step : axis.max - GAPS * step;
      return ticksFrom(axis.min ?? start, step);
    });
  return candidates.find((ticks) => Math.min(...ticks) <= tidy(low) && Math.max(...ticks) >= tidy(high)) ?? exact;
}

/** At most `most` indexes of a span, evenly apart from its first on. Of many, or with two, the last is among them. */
export function spread([first, last]: Span, most: number): number[] {
  const exact = Math.max(1, (last - first) / Math.max(1, most - 1));
  const step = last - first < COUNTABLE ? Math.ceil(exact) : exact;
  const length = Math.floor(tidy((last - first) / step)) + 1;
  return Array.from({ length }, (_, index) => first + Math.round(index * step));
}

/** The indexes worth drawing: the ends, and of every `size` neighbours the lowest and the highest, so peaks survive. */
export function thin(values: Series["values"], [first, last]: Span, size: number): number[] {
  const kept: number[] = [];
  const keep = (index: number) => index > (kept[kept.length - 1] ?? -1) && kept.push(index);
  let final = -1;
  // Groups count from the start of the data, or the curve would shimmer while its stretch is moved.
  for (let start = first - (first % size); start <= last; start += size) {
    let low = -1;
    let high = -1;
    for (let index = Math.max(start, first); index < start + size && index <= last; index++) {
      const value = values[index];
      if (!isValue(value)) continue;
      if (final < 0) keep(index);
      if (low < 0 || value < (values[low] ?? value)) low = index;
      if (high < 0 || value > (values[high] ?? value)) high = index;
      final = index;
    }
    keep(Math.min(low, high));
    keep(Math.max(low, high));
  }
  keep(final);
  return kept;
}
