import { afterEach, expect, test, vi } from "vitest";
import { formatDate, getRelativeDateStr, HOUR, parseDate, parseTime } from "./dates";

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

test.each([
  ["2024/03/05 08:00", "2024-03-05 08:00:00"],
  ["2024-3-5 8:07:09", "2024-03-05 08:07:09"],
  ["2024-02-29", "2024-02-29 00:00:00"],
  ["2024-03", "2024-03-01 00:00:00"],
  ["2024-03-05T08:07:00", "2024-03-05 08:07:00"],
  ["2024-03-05T20:07:00.250Z", "2024-03-06 04:07:00"],
  ["2024-03-05T08:07:00+08:00", "2024-03-05 08:07:00"],
  ["2024-03-05T08:07:00-0330", "2024-03-05 19:37:00"],
  ["2023-02-29", null],
  ["2024-13-01", null],
  ["2024-03-05 25:00", null],
  ["明天", null],
  [null, null],
])("the text %s is the moment %s", (text, moment) => {
  expect(parseTime(parseDate(text))).toBe(moment);
});
