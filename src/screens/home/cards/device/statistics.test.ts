import { expect, test } from "vitest";
import type { DailyStatRecord, StatisticsRecord } from "@/records";
import { chartOf, pagesOf } from "./statistics";

const day = (date: number, min: number, max: number, sum: number): DailyStatRecord => [
  new Date(2024, 4, date).getTime() / 1000,
  min,
  0,
  max,
  0,
  sum,
  0,
];

// Newest first, as the server sends them.
const ROWS = [day(8, 1, 5580, 12.5), day(7, 2, 3600, 0)];

test.each([
  {
    what: "气温是最高和最低两条线",
    type: 1,
    values: [
      [3600, 5580],
      [2, 1],
    ],
  },
  { what: "雨量是每天的总和", type: 5, values: [[0, 12.5]] },
  { what: "光照时长是小时，留一位小数", type: 22, values: [[1, 1.6]] },
  { what: "强光时长也一样", type: 26, values: [[1, 1.6]] },
])("$what", ({ type, values }) => {
  const [chart] = pagesOf({ [type]: ROWS }).map((page) => chartOf(page, ""));
  expect(chart?.x.at).toEqual(["05-07", "05-08"]);
  expect(chart?.series.map((series) => series.values)).toEqual(values);
});

test("只有一周的图画圆点", () => {
  const dotted = [0, 1, 2].map((period) => chartOf({ type: 5, rows: ROWS }, "", period).series[0]?.dots);
  expect(dotted).toEqual([true, false, false]);
});

test("没有数据的类型不占一页", () => {
  const answer = { 10: ROWS, 2: [null, ...ROWS], 3: [], 4: null, 5: "oops", "-1": ROWS } as unknown as StatisticsRecord;
  expect(pagesOf(answer).map(({ type, rows }) => [type, rows.length])).toEqual([
    [2, 2],
    [10, 2],
  ]);
});
