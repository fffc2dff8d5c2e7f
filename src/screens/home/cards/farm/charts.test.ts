import { expect, test } from "vitest";
import { heightOfBars, rankedByWarnings, regionBars, todaysSpan } from "./charts";

test("预警最多的排在最后，也就是最上面；次数相同的保持原来的顺序", () => {
  const rows = [3, 1, null, 3, 2].map((happen_count, id) => ({ id, happen_count }));
  expect(rankedByWarnings(rows).map(({ id }) => id)).toEqual([2, 1, 4, 0, 3]);
  expect([0, 5, 6, 12].map(heightOfBars)).toEqual([186, 186, 216, 396]);
});

test("刚过半夜，今天的预警也从零点算起", () => {
  const midnight = new Date(2026, 4, 17).getTime() / 1000;
  expect(todaysSpan(new Date(2026, 4, 17, 0, 30, 5, 999))).toEqual({
    start_time: midnight,
    end_time: midnight + 86_399,
  });
});

test("热区只画前五个，不重新排名", () => {
  const regions = [9, 8, 20, 6, 5, 99].map((visit_amount) => ({ city_name: `${visit_amount}市`, visit_amount }));
  expect(regionBars("热区", regions)?.series[0]?.values).toEqual([9, 8, 20, 6, 5]);
});
