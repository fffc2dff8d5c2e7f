import { expect, test } from "vitest";
import { costLines, costPie } from "./costCharts";
import { plantedArea, progressOf } from "./figures";

const plan = { id: "P1", production_name: "番茄" };

test.each([
  ["2亩 1公顷 300平方米", 17],
  ["0.1亩 0.2亩", 0.3],
  ["0.07公顷 1.23456亩", 2.28456],
])("%s 合 %d 亩", (parcels, mu) => {
  const land_list = parcels
    .split(" ")
    .map((text) => ({ area: Number.parseFloat(text), area_unit_name: text.replace(/[\d.]/g, "") }));
  expect(plantedArea({ ...plan, land_list })).toBe(mu);
});

test.each([
  [30, 90, 120, 25],
  [29, 71, 100, 29],
  [130, -10, 120, 100],
  [10, null, 10, 100],
  [null, 50, 50, 0],
  [0, 0, 0, 0],
])("种了 %s 天，还有 %s 天：共 %i 天，%i%%", (growth_days, distance_harvest_days, total, percent) => {
  expect(progressOf({ ...plan, growth_days, distance_harvest_days })).toMatchObject({ total, percent });
});

test.each([
  [
    [100, 100, 100],
    ["33%", "33%", "34%"],
  ],
  [
    [0.29, 0.71],
    ["29%", "71%"],
  ],
  [[5], ["100%"]],
  [[0, 0], undefined],
  [[], undefined],
])("开销 %j 的份额是 %j", (prices, texts) => {
  const shares = prices.map((total_price, index) => ({ type: index + 1, total_price }));
  expect(costPie(shares, "light")?.slices.map(({ text }) => text)).toEqual(texts);
});

test("各类开销按日期对齐，颜色按出现的先后；没有开销就不画", () => {
  const points = [
    { type: 3, date: "2024-03-02", total_price: 150 },
    { type: 2, date: "2024-03-01", total_price: 340 },
  ];
  expect(costLines(points)?.series).toMatchObject([
    { name: "人工", color: "#2B9A4E", values: [null, 150] },
    { name: "农机", color: "#6BBF59", values: [340, null] },
  ]);
  expect(costLines([])).toBeUndefined();
});
