import { expect, test } from "vitest";
import { type Bar, rangeBarShapes } from "./rangeBar";

const PAINTS = { line: "line", active: "active", ground: "ground", scaleText: "scale", valueText: "value" };

/** Four labels of air pressure don't fit side by side on the narrowest phone. */
const PRESSURE = { width: 200, min: 300, max: 1100, unit: "hPa" };

// 400 points lie between the ends of the scale, from 7 to 407.
const shapesOf = (bar: Partial<Bar>) =>
  rangeBarShapes({ width: 414, min: 0, max: 100, low: 30, high: 70, unit: "", ...bar }, PAINTS);
const textsOf = (bar: Partial<Bar>) => shapesOf(bar).filter((shape) => shape.kind === "text");

test("区间按量程画，量程不必从 0 开始", () => {
  expect(shapesOf({ min: 300, max: 1100, low: 500, high: 700 })[1]).toMatchObject({ d: "M107 28L207 28" });
});

test.each([
  { name: "在中间", bar: {}, labels: "0 start, 100 end, 30 middle, 70 middle" },
  { name: "占满量程", bar: { low: 0, high: 100 }, labels: "0 start, 100 end" },
  { name: "挤在左端", bar: { low: 1, high: 2.26 }, labels: "100 end, 1 start, 2.3 start" },
  { name: "挤在右端", bar: { low: 98, high: 99 }, labels: "0 start, 98 end, 99 end" },
  { name: "在窄屏上", bar: { ...PRESSURE, low: 500, high: 700 }, labels: "1100hPa end, 500hPa middle, 700hPa middle" },
  {
    name: "窄得放不下量程的两端",
    bar: { ...PRESSURE, width: 150, low: 300, high: 310 },
    labels: "300hPa start, 310hPa start",
  },
  { name: "缺一端，但有为 0 的当前值", bar: { low: null, mark: 0 }, labels: "0 start" },
  { name: "量程没有长度", bar: { max: 0, mark: 0 }, labels: "" },
])("区间$name时的文字", ({ bar, labels }) => {
  expect(
    textsOf(bar)
      .map(({ text, anchor }) => `${text} ${anchor}`)
      .join(", "),
  ).toBe(labels);
});

test("两端挨得太近，文字向两边让开同样多", () => {
  const [low = 0, high = 0] = textsOf({ low: 50, high: 50 }).flatMap(({ x, bold }) => (bold ? x : []));
  expect((low + high) / 2).toBeCloseTo(207);
  expect(high - low).toBeGreaterThan(20);
});
