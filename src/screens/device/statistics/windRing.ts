import { Constants } from "@/common";
import type { Slice } from "@/components/chart";
import type { CollectDataRecord } from "@/records";

/** Whole percentages that add up to 100. The first takes what rounding leaves over. */
function percentages(counts: number[]): number[] {
  const total = counts.reduce((sum, count) => sum + count, 0);
  const exact = counts.map((count) => (100 * count) / total);
  const rounded = exact.map(Math.round);
  const surplus = rounded.reduce((sum, share) => sum + share, -100);
  if (surplus <= (rounded[0] ?? 0)) return rounded.map((share, index) => (index === 0 ? share - surplus : share));

  // Among dozens of rare directions the first would fall below 0: those that rounding raised most give back one each.
  const raised = exact.map((share, index) => ({ index, by: Math.round(share) - share })).sort((a, b) => b.by - a.by);
  const givers = new Set(raised.slice(0, surplus).map(({ index }) => index));
  return rounded.map((share, index) => share - Number(givers.has(index)));
}

/** How often the wind came from each direction, of the samples that have one. */
export function windSlices(rows: readonly CollectDataRecord[]): Slice[] {
  // An object lists whole-number keys in ascending order, and the others as they first came.
  const counts: Record<string, number> = Object.create(null);
  for (const { [Constants.WIND_DIRECTION]: direction } of rows) {
    if (direction && direction !== "0") counts[direction] = (counts[direction] ?? 0) + 1;
  }
  const shares = percentages(Object.values(counts));
  return Object.keys(counts).map((name, index) => {
    const value = shares[index] ?? 0;
    // Some devices report a word, others degrees, which would read as another share.
    return { name: /^[\d.]+$/.test(name) ? `${name}°` : name, value, text: `${value}%` };
  });
}
