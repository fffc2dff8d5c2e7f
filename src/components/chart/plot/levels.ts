import type { Palette } from "@/common/theme";
import { keptApart, LABEL_GAP, LABEL_LINE, label, textWidth } from "../labels";
import { dotsPath, type Gradient, type Shape } from "../shapes";
import type { Level } from "../spec";
import type { Frame } from "./frame";

/** Phones sort a gradient's stops, so no two may lie at the very same place. */
const HAIR = 0.0001;

/** Paints each height in the colour of its level. */
export function levelPaint(levels: readonly Level[], { top, bottom, y }: Frame): Gradient {
  const shareOf = (value: number) => (y.place(value) - top) / (bottom - top);
  const stops = levels.flatMap(({ upTo = Number.POSITIVE_INFINITY, color }, index) => {
    const [upper, lower] = [shareOf(upTo), shareOf(levels[index - 1]?.upTo ?? Number.NEGATIVE_INFINITY)];
    return upper < lower ? [lower - HAIR, upper].map((at) => ({ at, color })) : [];
  });
  return { top, bottom, stops: stops.reverse() };
}

/** The colour stands in a dot before the word: a word in pale yellow could not be read. */
export function levelLabels(levels: readonly Level[], { right, bottom, y }: Frame, color: Palette): Shape[] {
  const reached = levels.filter(({ labelAt }) => labelAt >= Math.min(...y.ticks) && labelAt <= Math.max(...y.ticks));
  const downwards = reached.reverse().map((level) => ({ level, at: y.place(level.labelAt), size: LABEL_LINE }));
  const x = right - LABEL_GAP;
  return keptApart(downwards, bottom).flatMap(({ level, at }): Shape[] => [
    { kind: "path", d: dotsPath([[x - textWidth(level.label) - 8, at]], 4), fill: level.color },
    label(level.label, { x, y: at, anchor: "end", color: color.textMain }),
  ]);
}
