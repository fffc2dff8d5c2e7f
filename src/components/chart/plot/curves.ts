import type { Palette } from "@/common/theme";
import { isValue, type Span, thin } from "../scale";
import { dotsPath, type Gradient, linePath, type Paint, type Point, type Shape, smoothPath } from "../shapes";
import type { Series } from "../spec";
import type { Frame } from "./frame";

/** In columns narrower than this, a thick line runs together into a band. */
const CROWDED = 4;
/** In columns narrower than this, large dots touch each other. */
const SNUG = 16;

/** The parts of a span that no missing value breaks. */
function unbroken(values: Series["values"], [first, last]: Span): Span[] {
  const spans: Span[] = [];
  let start = first;
  for (let index = first; index <= last + 1; index++) {
    if (index <= last && isValue(values[index])) continue;
    if (index > start) spans.push([start, index - 1]);
    start = index + 1;
  }
  return spans;
}

/** The points of each piece of a line, about two for every point of the plot's width at most. */
function piecesOf({ values, gaps, x = "x", y = "y" }: Series, frame: Frame): Point[][] {
  const { span, column, place } = frame[x];
  const pointAt = (index: number): Point => [place(index), frame[y].place(values[index] ?? 0)];
  return (gaps ? unbroken(values, span) : [span])
    .map((piece) => thin(values, piece, Math.max(1, Math.ceil(1 / column))).map(pointAt))
    .filter((points) => points.length > 0);
}

function areaPaint({ area = {}, color: own }: Series, pieces: Point[][], { bottom }: Frame): Paint {
  const { color = own, fade } = area;
  if (!fade) return color;
  const top = pieces.flat().reduce((highest, [, y]) => Math.min(highest, y), bottom - 1);
  return { top, bottom, stops: [0, fade].map((at) => ({ at, color, opacity: at ? 0 : 1 })) };
}

/** A series' area and its line apart, since all areas lie under all lines. */
export function curveOf(series: Series, frame: Frame, color: Palette, levels?: Gradient) {
  const pieces = piecesOf(series, frame);
  const { column } = frame[series.x ?? "x"];
  const paths = pieces.map(series.smooth ? smoothPath : linePath);
  const stroke = levels ?? series.color;

  const strokeWidth = series.width ?? (column < CROWDED ? 1 : 1.5);
  const line: Shape[] = [
    { kind: "path", d: paths.join(""), stroke, strokeWidth, ...(series.dashed && { strokeDasharray: "6 4" }) },
  ];
  // A lone point makes no line: without its ring it would not show.
  const dots = pieces.filter((points) => series.dots || points.length === 1).flat();
  const radius = column < SNUG ? 2 : 3;
  if (dots.length > 0)
    line.push({ kind: "path", d: dotsPath(dots, radius), stroke, strokeWidth: radius - 1, fill: color.onColor });
  if (!series.area) return { area: [], line };

  const d = pieces.map((points, index) => `${paths[index]}V${frame.bottom}H${points[0]?.[0]}Z`).join("");
  const fill = levels ?? areaPaint(series, pieces, frame);
  const area: Shape[] = [{ kind: "path", d, fill, fillOpacity: levels ? 0.5 : series.area.opacity }];
  return { area, line };
}
