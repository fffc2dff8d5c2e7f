// What stands above the plot: the legend, and under it the units.
import type { Palette } from "@/common/theme";
import { LABEL_GAP, LABEL_LINE, label, textWidth } from "../labels";
import { dotsPath, type Shape } from "../shapes";
import type { PlotSpec, Series } from "../spec";

const ROW = LABEL_LINE + LABEL_GAP;
const MARK = 14;
const BETWEEN = 12;

const widthOf = (entries: readonly Series[]) =>
  entries.reduce((sum, { name }) => sum + MARK + textWidth(name) + BETWEEN, 0);

function legendRows({ legend, series }: PlotSpec, width: number): Series[][] {
  const rows: Series[][] = [];
  for (const entry of legend ? series : []) {
    const row = rows.at(-1);
    if (row && widthOf([...row, entry]) <= width) row.push(entry);
    else rows.push([entry]);
  }
  return rows;
}

export const headHeight = (spec: PlotSpec, width: number) =>
  legendRows(spec, width).length * ROW + (spec.y?.unit || spec.y2?.unit ? LABEL_LINE + 2 : 0);

export function headOf(spec: PlotSpec, width: number, color: Palette): Shape[] {
  const rows = legendRows(spec, width);
  const legend = rows.flatMap((row, line) =>
    row.flatMap((entry, index): Shape[] => {
      const spare = width - widthOf(row) + BETWEEN;
      const before = spec.legend === "spread" ? (spare * (index + 0.5)) / row.length : spare;
      const [x, y] = [before + widthOf(row.slice(0, index)), (line + 0.5) * ROW];
      return [
        { kind: "path", d: dotsPath([[x + 4, y]], 3), stroke: entry.color, strokeWidth: 2, fill: color.onColor },
        label(entry.name, { x: x + MARK - 1, y, anchor: "start", color: color.textMain }),
      ];
    }),
  );
  const unit = { y: rows.length * ROW + LABEL_LINE / 2, color: color.chartText };
  return [
    ...legend,
    ...(spec.y?.unit ? [label(spec.y.unit, { ...unit, x: 0, anchor: "start" })] : []),
    ...(spec.y2?.unit ? [label(spec.y2.unit, { ...unit, x: width - 1, anchor: "end" })] : []),
  ];
}
