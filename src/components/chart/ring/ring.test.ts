import { expect, test } from "vitest";
import { palettes } from "@/common/theme/palettes";
import type { RingSpec } from "../spec";
import { labelsOf } from "./captions";
import { ringOf, sliceAt, slicesOf } from "./ring";

const SIZE = { width: 300, height: 200 };

const ringWith = (values: number[], more: Partial<RingSpec> = {}) =>
  ringOf({ title: "设备", slices: values.map((value) => ({ name: "气象站", value })), ...more }, SIZE);

test.each([
  [200, 60, 0],
  [200, 140, 2],
  [90, 100, 2],
  [150, 100, undefined],
  [290, 100, undefined],
])("a tap at %d, %d on a ring of a quarter, nothing and the rest means the slice %s", (x, y, index) => {
  expect(sliceAt(ringWith([1, 0, 3]), [x, y])).toBe(index);
});

test.each([
  [[3, 0], 2],
  [[90, 1, 1, 1, 1, 1, 1], 7],
  [[90, ...Array(10).fill(1)], 11],
  [[900, ...Array(30).fill(1)], 13],
  [[0, 0], 0],
])("%j get %d labels, apart and within the chart", (values, count) => {
  const ring = ringWith(values);
  const boxes = labelsOf(ring, palettes.light).map(({ box }) => box);
  expect(boxes).toHaveLength(count);
  for (const [index, box] of boxes.entries()) {
    const above = boxes[index - 1];
    expect(box.top + 0.01).toBeGreaterThan(above?.left === box.left ? above.top + above.height : 0);
    expect(box.top + box.height).toBeLessThan(SIZE.height + 0.01);
  }
  expect(JSON.stringify(slicesOf(ring, palettes.light, 1))).not.toMatch(/NaN/);
});

test.each([324, 300])("a crowded ring %d wide shrinks until its labels fit, each whole and on one line", (width) => {
  const slices = [60, ...Array(7).fill(3)].map((value) => ({ name: "全景监测仪", value, text: `${value}台` }));
  const captions = labelsOf(ringOf({ title: "设备", slices }, { width, height: 182 }), palettes.light);
  for (const { sector, shapes } of captions) expect(JSON.stringify(shapes)).toContain(`全景监测仪 ${sector.text}`);
});

test.each([false, true])("the seventh colour is the first again, unless neighbours must differ (%s)", (differ) => {
  const colors = ringWith(Array(7).fill(1), { neighboursDiffer: differ }).sectors.map(({ color }) => color);
  expect(colors[6] !== colors[0]).toBe(differ);
  expect(colors[6]).not.toBe(colors[5]);
});
