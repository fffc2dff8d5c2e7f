import { expect, test } from "vitest";
import { dayText, parseDate } from "@/common";
import { countCurve, filledDays, MONTH, WEEK, YEAR } from "./dailyCounts";

const textOf = (time = 0) => dayText(time);

test.each([
  ["2026-05-17", WEEK, "2026-05-11", 7, true],
  ["2026-05-17", MONTH, "2026-04-17", 31, false],
  ["2026-03-17", MONTH, "2026-02-17", 29, true],
  ["2026-01-15", MONTH, "2025-12-15", 32, false],
  ["2026-03-31", MONTH, "2026-03-03", 29, true],
  ["2028-03-31", MONTH, "2028-03-02", 30, false],
  ["2028-02-29", YEAR, "2027-03-01", 366, false],
])("%s 的周期 %i 从 %s 开始，共 %i 天", (today, cycle, first, length, dots) => {
  const days = filledDays(undefined, "visit_num", cycle, parseDate(`${today} 00:30`));
  expect([textOf(days[0]?.time), textOf(days.at(-1)?.time), days.length]).toEqual([first, today, length]);
  expect(countCurve("访问", days).series[0]?.dots).toBe(dots);
});

test("缺的日子补零，按日期排好；周期以外的留着，读不懂的不画", () => {
  const answer = [
    { date: "2026-05-16", share_num: 4 },
    { date: "昨天", share_num: 7 },
    { date: "2026-04-01", share_num: 9 },
    { date: "2026-05-12", share_num: 2 },
  ];
  const days = filledDays(answer, "share_num", WEEK, new Date(2026, 4, 17, 12));
  expect(days.map(({ count }) => count)).toEqual([9, 0, 2, 0, 0, 0, 4, 0]);
});
