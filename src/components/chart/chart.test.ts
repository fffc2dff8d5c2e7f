import { expect, test } from "vitest";
import { palettes } from "@/common/theme/palettes";
import { describeChart } from "./describe";
import { textWidth } from "./labels";
import { frameOf } from "./plot/frame";
import { levelPaint } from "./plot/levels";
import { plot } from "./plot/plot";
import { readingAt, spokenRows } from "./plot/reading";
import { dragged, spanOf, zoomed } from "./plot/stretch";
import { toColumns } from "./rows";
import { evenTicks, thin } from "./scale";
import type { PlotSpec, Series } from "./spec";

const SIZE = { width: 311, height: 184 };

const days = (count: number) => Array.from({ length: count }, (_, day) => new Date(2026, 0, 1 + day).getTime());
const waves = (count: number) => Array.from({ length: count }, (_, index) => index % 7);

function specOf(values: Series["values"], look: Partial<Series> = {}, more: Partial<PlotSpec> = {}): PlotSpec {
  const series = [{ name: "气温", color: "green", values, ...look }];
  return { title: "天气", x: { at: days(values.length) }, series, ...more };
}

const shapesOf = (spec: PlotSpec) => plot(spec, frameOf(spec, SIZE), palettes.light);
const textsOf = (spec: PlotSpec, wanted: RegExp) =>
  shapesOf(spec).flatMap((shape) => (shape.kind === "text" && wanted.test(shape.text) ? shape : []));

test.each([
  [12, 27, [12, 16, 20, 24, 28]],
  [8, 44, [0, 12, 24, 36, 48]],
  [-7, 3, [-9, -6, -3, 0, 3]],
  [0.1, 0.3, [0.1, 0.15, 0.2, 0.25, 0.3]],
  [25, 28, [25, 26, 27, 28, 29]],
  [1009, 1017, [1007.5, 1010, 1012.5, 1015, 1017.5]],
  [0, 0, [0, 0.25, 0.5, 0.75, 1]],
  [20, 20, [18, 19, 20, 21, 22]],
])("values from %d to %d get five round ticks", (low, high, ticks) => {
  expect(evenTicks(low, high)).toEqual(ticks);
});

test.each([
  [35, 88, { min: 0, max: 100 }, [0, 25, 50, 75, 100]],
  [3.5, 4.1, { min: 0 }, [0, 1.5, 3, 4.5, 6]],
  [-3, -1, { min: 0 }, [0, 0.25, 0.5, 0.75, 1]],
  [91, 97, { max: 100 }, [90, 92.5, 95, 97.5, 100]],
  [0, 1, { whole: true }, [0, 1, 2, 3, 4]],
  [0, 9, { whole: true }, [0, 3, 6, 9, 12]],
  [-0.3, 0.1, {}, [-0.3, -0.2, -0.1, 0, 0.1]],
])("values from %d to %d on the axis %j", (low, high, axis, ticks) => {
  expect(evenTicks(low, high, axis)).toEqual(ticks);
});

test("bars grow from zero, lines use the whole height", () => {
  expect(frameOf(specOf([60, 80], { type: "bar" }), SIZE).y.ticks[0]).toBe(0);
  expect(frameOf(specOf([60, 80]), SIZE).y.ticks[0]).toBe(60);
});

test.each([
  [8, undefined, 8, "01-08"],
  [31, undefined, 6, "01-31"],
  [365, undefined, 6, "12-31"],
  [365, 2, 2, "12-31"],
  [3, 2, 2, "01-03"],
])("%d days and at most %s labels: %d, the first and the last day among them", (count, labels, shown, last) => {
  const texts = textsOf(specOf(waves(count), {}, { x: { at: days(count), labels } }), /-/);
  expect(texts).toHaveLength(shown);
  expect([texts[0]?.text, texts.at(-1)?.text]).toEqual(["01-01", last]);
});

test.each(["{m}-{d}", "{m}-{d} {h}:{i}"])("labels written as %s never overlap or leave the chart", (format) => {
  for (let count = 1; count < 70; count++) {
    let edge = 0;
    for (const { text, x } of textsOf(specOf(waves(count), {}, { x: { at: days(count), format } }), /-/)) {
      expect(x - textWidth(text) / 2, `${count} days`).toBeGreaterThan(edge);
      edge = x + textWidth(text) / 2;
    }
    expect(edge).toBeLessThan(SIZE.width + 0.01);
  }
});

test("an axis that names every bar gives long names a second line, within the chart", () => {
  const named = (at: string[]) => specOf(waves(at.length), { type: "bar" }, { x: { at, labels: "all" } });
  const cities = named(["北京市", "呼和浩特市", "锡林郭勒盟", "黔东南苗族侗族自治州", "上海市"]);
  const lines = textsOf(cities, /[^\d.]/);
  expect(lines.map(({ text }) => text).join(" ")).toBe("北京市 呼和浩 特市 锡林郭 勒盟 黔东南苗 族侗族… 上海市");
  const [lowest] = textsOf(named(["北京市"]), /市/);
  expect(Math.max(...lines.map(({ y }) => y))).toBe(lowest?.y);
});

test("lying bars start at the bottom, and only a name beyond the limit is cut", () => {
  const x = { at: ["一二三四五六七八九十", "一二三四五六七八九十百千"], cut: 10 };
  const [first, second] = textsOf(specOf([1, 2], { type: "bar" }, { x, turned: true }), /一/);
  expect([first?.text, second?.text]).toEqual(["一二三四五六七八九十", "一二三四五六七八九十..."]);
  expect(first?.y).toBeGreaterThan(second?.y ?? 0);
});

test.each([[[]], [[null, null]], [[5]], [[0, null, 0]], [[1e-9, 3e12]]])("%j can be drawn", (values) => {
  for (const look of [{ type: "bar" as const }, { area: { fade: 1 }, dots: true, smooth: true, gaps: true }])
    expect(JSON.stringify(shapesOf(specOf(values, look)))).not.toMatch(/NaN|Infinity|null|undefined/);
});

test("a single day shows as a dot, though its line has none", () => {
  expect(shapesOf(specOf([5])).at(-1)).toMatchObject({ stroke: "green", d: expect.stringContaining("a3 3") });
});

test.each([
  [false, 1],
  [true, 2],
])("with gaps %s, a line with a missing day has %d pieces", (gaps, pieces) => {
  const line = shapesOf(specOf([1, 2, null, 3, 4], { gaps })).at(-1);
  expect(line?.kind === "path" && line.d.match(/M/g)).toHaveLength(pieces);
});

test("a month of minutes is thinned to a few hundred points, with its ends and its peaks", () => {
  const values: (number | null)[] = waves(43_200);
  Object.assign(values, { 0: null, 20001: 99, 20002: -99 });
  const kept = thin(values, [0, 43_199], 150);
  expect(kept.length).toBeLessThan(600);
  expect(kept).toEqual(expect.arrayContaining([1, 20_001, 20_002, 43_199]));
  expect(JSON.stringify(shapesOf(specOf(values))).length).toBeLessThan(12_000);
});

test.each([
  [8000, ["grey"], []],
  [40_000, ["yellow", "grey"], ["适宜", "偏低"]],
  [80_000, ["red", "yellow", "grey"], ["强", "适宜", "偏低"]],
])("light of up to %d shows only the levels that its axis reaches", (most, colors, words) => {
  const levels = [
    { upTo: 20_000, color: "grey", label: "偏低", labelAt: 10_000 },
    { upTo: 50_000, color: "yellow", label: "适宜", labelAt: 35_000 },
    { color: "red", label: "强", labelAt: 55_000 },
  ];
  const spec = specOf([0, most], {}, { levels });
  expect([...new Set(levelPaint(levels, frameOf(spec, SIZE)).stops.map(({ color }) => color))]).toEqual(colors);
  expect(textsOf(spec, /^\D+$/).map(({ text }) => text)).toEqual(words);
});

test("the pills of short stages make room for each other, and many take two rows", () => {
  const pills = (length: number) => {
    const bands = Array.from({ length }, (_, day) => ({ from: day, to: day + 1, label: "移栽期" }));
    return textsOf(specOf(waves(90), {}, { bands }), /期/);
  };
  const [first, second] = pills(2);
  expect((second?.x ?? 0) - (first?.x ?? 0)).toBeGreaterThan(textWidth("移栽期"));
  expect(new Set(pills(8).map(({ y }) => y)).size).toBe(2);
});

test("the tooltip reads each series on its own axis, with its notes", () => {
  const notes = [{ name: "积温", color: "yellow", values: [10, 20, null] }];
  const spec = specOf([1, 2, 3], { notes }, { x2: { at: days(6) }, y2: {} });
  spec.series = [...spec.series, { name: "雨量", color: "blue", values: [0, 0, 0, 0, 0, 400], x: "x2", y: "y2" }];
  const frame = frameOf(spec, SIZE);
  const { indexes, rows } = readingAt(spec, frame, SIZE.width + 50);
  expect(indexes).toEqual([2, 5]);
  expect(spokenRows(rows)).toBe("01-03，气温 3，积温 --，01-06，雨量 400");
  expect([frame.y.ticks.at(-1), frame.y2.ticks.at(-1)]).toEqual([3, 400]);
});

const STRETCH = { from: 0.4, to: 0.6 };

test.each([
  ["the middle moves it", dragged(STRETCH, 0.5, 0.1, 0.05), [500, 700]],
  ["it keeps its length at the end", dragged(STRETCH, 0.5, 0.9, 0.05), [800, 1000]],
  ["an end zooms", dragged(STRETCH, 0.62, 0.2, 0.05), [400, 800]],
  ["the ends never cross", dragged(STRETCH, 0.39, 0.9, 0.05), [595, 600]],
  ["a tap on the track fetches it", dragged(STRETCH, 0.2, 0, 0.05), [100, 300]],
  ["a short one is still moved", dragged({ from: 0.5, to: 0.51 }, 0.49, 0.1, 0.05), [600, 610]],
  ["what lies between the fingers stays there", zoomed(STRETCH, 2, 1), [500, 600]],
  ["zooming out ends with the whole", zoomed(STRETCH, 0.01), [0, 1000]],
])("the stretch in view: %s", (_, stretch, span) => {
  expect(spanOf(stretch, 1001)).toEqual(span);
});

test("rows become columns in time order, with null where a type has no number", () => {
  const rows = [
    { date: 2, value: "7.5", type: "人工" },
    { date: 1, value: 0, type: "农机" },
    { date: 2, value: "", type: "农机" },
  ];
  const columns = [
    { name: "人工", values: [null, 7.5] },
    { name: "农机", values: [0, null] },
  ];
  expect(toColumns(rows)).toEqual({ at: [1, 2], columns });
});

test("a screen reader hears the range, without the gaps", () => {
  expect(describeChart(specOf([3, null, -1.5]))).toBe("天气：气温 2个数据，最小-1.5，最大3");
});
