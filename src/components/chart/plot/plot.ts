import type { Palette } from "@/common/theme";
import type { Shape } from "../shapes";
import type { PlotSpec } from "../spec";
import { axesOf } from "./axes";
import { bandsOf } from "./bands";
import { barsOf } from "./bars";
import { curveOf } from "./curves";
import type { Frame } from "./frame";
import { headOf } from "./head";
import { levelLabels, levelPaint } from "./levels";

/** The shapes of a plot, from the back to the front. */
export function plot(spec: PlotSpec, frame: Frame, color: Palette): Shape[] {
  const head = headOf(spec, frame.width, color);
  if (spec.x.at.length === 0) return head;

  const levels = spec.levels && levelPaint(spec.levels, frame);
  const curves = spec.series.filter(({ type }) => type !== "bar").map((one) => curveOf(one, frame, color, levels));
  return [
    ...head,
    ...bandsOf(spec, frame, color),
    ...curves.flatMap(({ area }) => area),
    ...axesOf(spec, frame, color),
    ...spec.series.flatMap((one) => (one.type === "bar" ? barsOf(one, frame, color, spec.turned) : [])),
    ...curves.flatMap(({ line }) => line),
    ...levelLabels(spec.levels ?? [], frame, color),
  ];
}
