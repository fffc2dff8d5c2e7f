import type { Palette } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import {
  BETWEEN_LABELS,
  categoryLabel,
  categoryLines,
  LABEL_GAP,
  LABEL_LINE,
  label,
  shortened,
  textWidth,
  widestOf,
} from "../labels";
import { spread } from "../scale";
import { linePath, type Point, type Shape } from "../shapes";
import type { PlotSpec } from "../spec";
import type { CategoryScale, Frame, ValueScale } from "./frame";

const MOST_LABELS = 6;
/** So many categories are measured; there may be tens of thousands. */
const SAMPLE = 40;
/** From an axis to the middle of its labels. */
const OFF_AXIS = (LABEL_LINE + LABEL_GAP) / 2 + 1;

/** The indexes of the categories that get a label. */
function labelled({ axis, span, column }: CategoryScale): number[] {
  const count = span[1] - span[0] + 1;
  if (axis.labels === "all") return spread(span, count);
  const widest = widestOf(spread(span, SAMPLE).map((index) => categoryLabel(axis, index)));
  if (widest + BETWEEN_LABELS <= column) return spread(span, axis.labels ?? count);
  // A label at the edge is moved inwards by half its width.
  const room = Math.floor(((count - 1) * column) / (1.5 * widest + BETWEEN_LABELS)) + 1;
  return spread(span, Math.min(room, axis.labels ?? MOST_LABELS));
}

function labelsAlong(scale: CategoryScale, y: number, { left, right }: Frame, color: string): Shape[] {
  return labelled(scale).flatMap((index) =>
    categoryLines(scale.axis, index, scale.column).map((text, line) => {
      const half = textWidth(text) / 2;
      const x = clamp(scale.place(index), left + half, right - half);
      return label(text, { x, y: y + line * LABEL_LINE, anchor: "middle", color });
    }),
  );
}

function uprightLabels(spec: PlotSpec, frame: Frame, color: string): Shape[] {
  const numbers = ({ ticks, place }: ValueScale, x: number, anchor: "start" | "end") =>
    ticks.map((tick) => label(String(tick), { x, y: place(tick), anchor, color }));
  return [
    ...numbers(frame.y, frame.left - LABEL_GAP, "end"),
    ...(spec.y2 ? numbers(frame.y2, frame.right + LABEL_GAP, "start") : []),
    ...labelsAlong(frame.x, frame.bottom + OFF_AXIS, frame, color),
    ...(spec.x2 ? labelsAlong(frame.x2, frame.top - OFF_AXIS, frame, color) : []),
  ];
}

function turnedLabels({ left, right, bottom, x, y }: Frame, color: string): Shape[] {
  const crowded = widestOf(y.ticks.map(String)) + BETWEEN_LABELS > (right - left) / (y.ticks.length - 1);
  const numbers = y.ticks
    .filter((_, index) => !crowded || index % 2 === 0)
    .map((tick) => label(String(tick), { x: y.place(tick), y: bottom + OFF_AXIS, anchor: "middle", color }));
  const names = x.axis.at.map((_, index) => {
    const name = shortened(categoryLabel(x.axis, index), left - LABEL_GAP);
    return label(name, { x: left - LABEL_GAP, y: x.place(index), anchor: "end", color });
  });
  return [...numbers, ...names];
}

/** The grid, the lower axis and all their labels. */
export function axesOf(spec: PlotSpec, frame: Frame, color: Palette): Shape[] {
  const level = (y: number) => linePath([frame.left, frame.right].map((x): Point => [x, y]));
  const upright = (x: number) => linePath([frame.top, frame.bottom].map((y): Point => [x, y]));
  const grid = frame.y.ticks.map(frame.y.place).map(spec.turned ? upright : level);
  const line = { kind: "path", stroke: color.chartGrid } as const;
  return [
    { ...line, d: grid.join(""), ...(spec.y?.dashed ? { strokeDasharray: "2 2" } : { strokeWidth: 0.5 }) },
    { ...line, d: level(frame.bottom) },
    ...(spec.turned ? turnedLabels(frame, color.chartText) : uprightLabels(spec, frame, color.chartText)),
  ];
}
