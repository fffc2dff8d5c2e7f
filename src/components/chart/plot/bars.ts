import type { Palette } from "@/common/theme";
import { LABEL_LINE, label } from "../labels";
import { isValue } from "../scale";
import { boxPath, type Point, type Shape } from "../shapes";
import type { Series } from "../spec";
import type { Frame } from "./frame";

const THICKEST = { upright: 28, turned: 16 };

export function barsOf(series: Series, frame: Frame, color: Palette, turned = false): Shape[] {
  const [x, y] = [frame[series.x ?? "x"], frame[series.y ?? "y"]];
  const half = Math.min(turned ? THICKEST.turned : THICKEST.upright, x.column * 0.6) / 2;
  const point = (along: number, far: number): Point => (turned ? [far, along] : [along, far]);
  const bars = series.values.flatMap((value, index) =>
    isValue(value) && index >= x.span[0] && index <= x.span[1]
      ? { value, at: x.place(index), end: y.place(value) }
      : [],
  );

  const d = bars.map(({ at, end }) => boxPath(point(at - half, y.place(0)), point(at + half, end), 3));
  const texts = (series.valueText ? bars : []).map(({ value, at, end }) =>
    label(String(value), {
      color: color.chartText,
      ...(turned ? { x: end + 4, y: at, anchor: "start" } : { x: at, y: end - LABEL_LINE / 2, anchor: "middle" }),
    }),
  );
  return [{ kind: "path", d: d.join(""), fill: series.color }, ...texts];
}
