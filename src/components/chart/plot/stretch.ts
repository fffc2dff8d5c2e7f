import { clamp } from "@/common/utils/numbers";
import type { Span } from "../scale";
import type { Stretch } from "../spec";

export const WHOLE: Stretch = { from: 0, to: 1 };
const SHORTEST = 0.005;

function placed(from: number, length: number): Stretch {
  const start = clamp(from, 0, 1 - length);
  return { from: start, to: start + length };
}

export const moved = ({ from, to }: Stretch, by: number) => placed(from + by, to - from);

/** Magnified by `factor`, so that what lay at the share `before` of the plot's width lies at `after`. */
export function zoomed({ from, to }: Stretch, factor: number, before = 0.5, after = before): Stretch {
  const length = clamp((to - from) / factor, SHORTEST, 1);
  return placed(from + before * (to - from) - after * length, length);
}

/** After the slider was taken at the share `at` and moved `by`; up to `reach` outside the stretch, an end is taken. */
export function dragged(stretch: Stretch, at: number, by: number, reach: number): Stretch {
  const { from, to } = stretch;
  if (at < from - reach || at > to + reach) return moved(stretch, at + by - (from + to) / 2);
  // However short the stretch is, a finger must be able to take its middle.
  const inwards = Math.min(reach / 3, (to - from - reach) / 2);
  if (at < from + inwards) return { from: clamp(from + by, 0, to - SHORTEST), to };
  if (at > to - inwards) return { from, to: clamp(to + by, from + SHORTEST, 1) };
  return moved(stretch, by);
}

/** Which of `count` categories are in view: whole ones, so nothing is drawn outside the plot, and two at least. */
export function spanOf({ from, to }: Stretch, count: number): Span {
  const first = clamp(Math.round(from * (count - 1)), 0, count - 2);
  return [first, Math.min(count - 1, first + Math.max(1, Math.round((to - from) * (count - 1))))];
}
