import { afterEach, expect, test, vi } from "vitest";
import { formatDate, getRelativeDateStr, HOUR, parseTime } from "./dates";

const sunday = new Date(2021, 2, 7, 9, 5, 4);

afterEach(() => vi.useRealTimers());

test("a date in all its forms", () => {
  expect(formatDate(sunday, "-")).toEqual({
    week: "星期日",
    timeStr: "09:05",
    fullTimeStr: "09:05:04",
    dateStr: "03-07",
    mmdd_hhmm: "03-07 09:05",
    fullDateStr: "2021-03-07",
    fullDateStr_zh: "2021年3月7日",
    fullDateWithoutSecond: "2021-03-07 09:05",
    completeDateStr: "2021-03-07 09:05:04",
  });
});

test.each([
  [sunday.getTime(), undefined, "2021-03-07 09:05:04"],
  [sunday.getTime() / 1000, undefined, "2021-03-07 09:05:04"],
  [sunday, "{yyyy}年 周{a} {x}", "2021年 周日 {x}"],
  [0, undefined, null],
  [new Date(Number.NaN), undefined, null],
])("parseTime(%j, %j) is %j", (time, format, text) => expect(parseTime(time, format)).toBe(text));

test.each([
  [-HOUR, "刚刚"],
  [60_000, "刚刚"],
  [60_001, "1分钟前"],
  [600_000, "10分钟前"],
  [600_001, "今天 09:49"],
  [10 * HOUR, "今天 00:00"],
  [34 * HOUR, "昨天 00:00"],
  [34 * HOUR + 1, "2021/3/5 23:59"],
])("at ten o'clock, %i ms ago reads %s", (age, text) => {
  vi.setSystemTime(new Date(2021, 2, 7, 10));
  expect(getRelativeDateStr(Date.now() - age)).toBe(text);
});
