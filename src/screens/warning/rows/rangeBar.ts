import { Utils } from "@/common";
import { dotsPath, label, linePath, type Point, type Shape, widestOf } from "@/components/chart";

export const BAR_HEIGHT = 56;
const Y = BAR_HEIGHT / 2;
const PADDING = 7;
const TICK = 5;
const STROKE = 1.5;
/** From the bar to the middle of its labels. */
const TEXT_OFFSET = 17;
/** The least room between two labels. */
const GAP = 10;

export interface Bar {
  width: number;
  min: number;
  max: number;
  /** The alarm interval. Without two numbers only the scale's line is drawn. */
  low: unknown;
  high: unknown;
  unit: string;
  /** A value to point out, if it is a number. */
  mark?: unknown;
}

type Paints = Record<"line" | "active" | "ground" | "scaleText" | "valueText", string>;
type Place = { x: number; anchor: "start" | "middle" | "end" };
/** Where a value lies, and how wide its label is. */
type End = { x: number; width: number };

const from = (x: number): Place => ({ x, anchor: "start" });
const around = (x: number): Place => ({ x, anchor: "middle" });
const upTo = (x: number): Place => ({ x, anchor: "end" });

/** A label stands under its value unless it would reach over an end of the scale. */
function within({ x, width }: End, min: End, max: End): Place {
  if (x < min.x + width / 2) return from(x);
  return x > max.x - width / 2 ? upTo(x) : around(x);
}

/** The interval's labels stay apart; those of the scale give way to them. */
function placeLabels(min: End, low: End, high: End, max: End): Partial<Record<"min" | "low" | "high" | "max", Place>> {
  const both = low.width + high.width + GAP;
  const room = max.x - min.x - both - GAP;
  if (high.x < min.x + both)
    return {
      low: from(min.x),
      high: from(min.x + low.width + GAP),
      max: room < max.width ? undefined : upTo(max.x),
    };
  if (low.x > max.x - both)
    return {
      min: room < min.width ? undefined : from(min.x),
      low: upTo(max.x - high.width - GAP),
      high: upTo(max.x),
    };

  const push = Math.max(0, (low.width + high.width) / 2 + GAP - (high.x - low.x)) / 2;
  const [lowX, highX] = [low.x - push, high.x + push];
  return {
    min: lowX < min.x + min.width + GAP + low.width / 2 ? undefined : from(min.x),
    low: within({ ...low, x: lowX }, min, max),
    high: within({ ...high, x: highX }, min, max),
    max: highX > max.x - max.width - GAP - high.width / 2 ? undefined : upTo(max.x),
  };
}

/** A scale with an interval on it, and perhaps one marked value. */
export function rangeBarShapes({ width, min, max, low, high, unit, mark }: Bar, paint: Paints): Shape[] {
  const [left, right] = [PADDING, width - PADDING];
  const [first, last] = [left + STROKE / 2, right - STROKE / 2];
  const line = (points: Point[], stroke: string): Shape => ({
    kind: "path",
    d: linePath(points),
    stroke,
    strokeWidth: STROKE,
  });
  const base = line(
    [
      [first, Y + TICK],
      [first, Y],
      [last, Y],
      [last, Y + TICK],
    ],
    paint.line,
  );
  if (!(max > min)) return [base];

  const endAt = (value: number) => {
    const text = `${Utils.fixNumber(value)}${unit}`;
    return { text, x: left + ((value - min) * (right - left)) / (max - min), width: widestOf([text]) };
  };
  const scale = { min: endAt(min), max: endAt(max) };

  function interval(ends: typeof scale & Record<"low" | "high", typeof scale.min>): Shape[] {
    const points: Point[] = [
      [ends.low.x, Y],
      [ends.high.x, Y],
    ];
    const places = placeLabels(ends.min, ends.low, ends.high, ends.max);
    const labels = (["min", "max", "low", "high"] as const).flatMap((name) => {
      const [place, bold] = [places[name], name === "low" || name === "high"];
      const color = bold ? paint.valueText : paint.scaleText;
      return place ? label(ends[name].text, { ...place, y: Y + TEXT_OFFSET, color, bold }) : [];
    });
    return [line(points, paint.active), { kind: "path", d: dotsPath(points, 3.5), fill: paint.active }, ...labels];
  }

  function marked(value: typeof scale.min): Shape[] {
    const at: Point[] = [[value.x, Y]];
    return [
      { kind: "path", d: dotsPath(at, 6), fill: paint.ground, stroke: paint.active, strokeWidth: STROKE },
      { kind: "path", d: dotsPath(at, 3), fill: paint.active },
      label(value.text, {
        ...within(value, scale.min, scale.max),
        y: Y - TEXT_OFFSET,
        color: paint.valueText,
        bold: true,
      }),
    ];
  }

  const hasInterval = typeof low === "number" && typeof high === "number";
  return [
    base,
    ...(hasInterval ? interval({ ...scale, low: endAt(low), high: endAt(high) }) : []),
    ...(typeof mark === "number" ? marked(endAt(mark)) : []),
  ];
}
