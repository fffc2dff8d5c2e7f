import { expect, test } from "vitest";
import { palettes } from "@/common/theme/palettes";
import { describeChart } from "./describe";
import { frameOf } from "./frame";
import { plot } from "./plot";
import { evenTicks } from "./scale";
import type { ChartSpec, Series } from "./spec";

const SIZE = { width: 311, height: 184 };

function specOf(values: Series["values"], look: Partial<Series> = {}): ChartSpec {
  const categories = values.map((_, index) => `d${String(index).padStart(4, "0")}`);
  return { title: "天气", categories, series: [{ name: "气温", color: "green", values, ...look }] };
}

const shapesOf = (spec: ChartSpec) => plot(spec, frameOf(spec, SIZE), palettes.light);

test.each([
  [12, 27, [12, 16, 20, 24, 28]],
  [-7, 3, [-9, -6, -3, 0, 3]],
  [0.1, 0.3, [0.1, 0.15, 0.2, 0.25, 0.3]],
  [25, 28, [25, 26, 27, 28, 29]],
  [1009, 1017, [1007.5, 1010, 1012.5, 1015, 1017.5]],
  [0, 0, [0, 0.25, 0.5, 0.75, 1]],
  [20, 20, [18, 19, 20, 21, 22]],
])("values from %d to %d get five round ticks", (low, high, ticks) => {
  expect(evenTicks(low, high)).toEqual(ticks);
});

test("bars grow from zero, lines use the whole height", () => {
  expect(frameOf(specOf([60, 80], { type: "bar" }), SIZE).ticks[0]).toBe(0);
  expect(frameOf(specOf([60, 80]), SIZE).ticks[0]).toBe(60);
});

test.each([
  [8, 8],
  [31, 6],
  [366, 6],
])("%d days get %d labels, the first and the last day among them", (days, count) => {
  const spec = specOf(Array.from({ length: days }, (_, index) => index % 7));
  const labels = shapesOf(spec).flatMap((shape) => (shape.kind === "text" && /^d/.test(shape.text) ? shape.text : []));
  expect(labels).toHaveLength(count);
  expect([labels[0], labels.at(-1)]).toEqual([spec.categories[0], spec.categories.at(-1)]);
});

test.each([[[]], [[null, null]], [[5]], [[0, null, 0]], [[1e-9, 3e12]]])("%j can be drawn", (values) => {
  for (const look of [{ type: "bar" as const }, { area: {}, dots: true }])
    expect(JSON.stringify(shapesOf(specOf(values, look)))).not.toMatch(/NaN|Infinity|null/);
});

test("a single day shows as a dot, though its line has none", () => {
  expect(shapesOf(specOf([5])).at(-1)).toMatchObject({ stroke: "green", d: expect.stringContaining("a3 3") });
});

test("a screen reader hears the range, without the gaps", () => {
  expect(describeChart(specOf([3, null, -1.5]))).toBe("天气：气温 2个数据，最小-1.5，最大3");
});
