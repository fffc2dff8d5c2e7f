import { expect, test } from "vitest";
import type { LngLat } from "@/records";
import { areaLabels, edgeLabels, inUnit, shortText, units } from "./measurements";

test("ten 亩 in every unit", () => {
  const shown = units.map((unit) => `${inUnit(6666.67, unit)}${unit.name}`);
  expect(shown).toEqual(["6666.67平方米", "0.01平方千米", "100分", "10亩", "0.1倾", "66.67公亩", "0.67公顷"]);
  expect(inUnit(4999, units[1])).toBe(0);
});

test.each([
  [12.5, "㎡", "12.5㎡"],
  [999.96, "㎡", "1000㎡"],
  [1000, "㎡", "1k㎡"],
  [15_300, "㎡", "15.3k㎡"],
  [3.04, "m", "3m"],
  [999.96, "m", "1000m"],
  [1000, "m", "1km"],
  [2360, "m", "2.4km"],
] as const)("%d %s is written %s", (value, unit, text) => {
  expect(shortText(value, unit)).toBe(text);
});

// On the equator a thousandth of a degree is 111.2 m in both directions.
const corners: LngLat[] = [
  [100, 0],
  [100.003, 0],
  [100.003, 0.004],
  [100, 0.004],
];

test.each([
  [0, [], []],
  [1, [], []],
  [2, ["333.6m"], []],
  [3, ["333.6m", "444.8m", "556m"], ["74.2k㎡"]],
  [4, ["333.6m", "444.8m", "333.6m", "444.8m"], ["148.4k㎡"]],
])("%d corners have the edges %j and the area %j", (count, edges, area) => {
  const drawn = corners.slice(0, count);
  expect(edgeLabels(drawn).map(({ text }) => text)).toEqual(edges);
  expect(areaLabels(drawn).map(({ text }) => text)).toEqual(area);
});

test("the closing edge is labelled between the last corner and the first", () => {
  expect(edgeLabels(corners).at(-1)?.at).toEqual([100, 0.002]);
});
