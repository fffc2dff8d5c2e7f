const GAPS = 4;
const WHOLE_STEPS = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 20];
/** Fewer than the whole ones: nobody reads 24.8, 25.6, 26.4 at a glance. */
const DECIMAL_STEPS = [1, 2, 2.5, 5, 10, 20];
const MOST_LABELS = 6;

/** Removes what binary fractions leave behind: 0.30000000000000004 is 0.3. */
const tidy = (value: number) => Number(value.toPrecision(12));

/** The lowest and the highest of the values; undefined when there are none. */
export function extentOf(values: readonly (number | null)[]): [low: number, high: number] | undefined {
  const known = values.filter((value) => value !== null);
  if (known.length === 0) return undefined;
  return [known.reduce((a, b) => Math.min(a, b)), known.reduce((a, b) => Math.max(a, b))];
}

/** Exactly five round values, evenly apart and ascending, that enclose `low` and `high`. */
export function evenTicks(low: number, high: number): number[] {
  if (tidy(low) === tidy(high)) {
    const air = Math.abs(low) / 10 || 1;
    return evenTicks(low === 0 ? 0 : low - air, high + air);
  }
  const magnitude = 10 ** Math.floor(Math.log10((high - low) / GAPS));
  const candidates = (magnitude < 1 ? DECIMAL_STEPS : WHOLE_STEPS).map((factor) => {
    const step = factor * magnitude;
    const first = Math.floor(tidy(low / step));
    return Array.from({ length: GAPS + 1 }, (_, index) => tidy((first + index) * step));
  });
  return candidates.find((ticks) => ticks.some((tick) => tick >= tidy(high))) ?? [low, high];
}

/** Every how many categories one gets a label, when there is `room` for so many. */
export function labelStep(count: number, room: number): number {
  if (count <= room) return 1;
  return Math.ceil((count - 1) / Math.max(1, Math.min(room, MOST_LABELS) - 1)) || 1;
}
