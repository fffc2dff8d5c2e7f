import { expect, test } from "vitest";
import { addMonths, createCalendarObject, dayIn, daysOfMonth, localDay } from "./days";
import { type DayRange, periodMark, pressDay, rangeOf } from "./ranges";

function day(text: string) {
  const found = createCalendarObject(text);
  if (!found) throw new Error(`no day: ${text}`);
  return found;
}

const in2021 = (text: string) => day(`2021-${text}`);
const range = (texts: string): DayRange => (texts ? rangeOf(...texts.split(" ").map(in2021)) : []);

test.each([
  ["the first press chooses one day", "", "03-05", "03-05 03-05"],
  ["a day before stretches the start", "03-01 03-10", "02-27", "02-27 03-10"],
  ["a day after stretches the end", "03-01 03-10", "03-12", "03-01 03-12"],
  ["a day near the end pulls the end in", "03-01 03-10", "03-08", "03-01 03-08"],
  ["a day near the start pulls the start in", "03-01 03-10", "03-03", "03-03 03-10"],
  ["the exact middle moves the start", "03-01 03-09", "03-05", "03-05 03-09"],
  ["a press on the start takes that day off", "02-28 03-10", "02-28", "03-01 03-10"],
  ["a press on the end takes that day off", "02-20 03-01", "03-01", "02-20 02-28"],
  ["a press on the only day clears the range", "03-05 03-05", "03-05", ""],
])("%s", (_, before, pressed, after) => {
  expect(pressDay(range(before), in2021(pressed), false)).toEqual(range(after));
});

test("a single day is replaced, never stretched or cleared", () => {
  expect(pressDay(range("03-05 03-05"), in2021("03-09"), true)).toEqual(range("03-09 03-09"));
  expect(pressDay(range("03-05 03-05"), in2021("03-05"), true)).toEqual(range("03-05 03-05"));
});

test("a range over a month's end marks every day, with a cap on the first and the last", () => {
  const days = [...daysOfMonth({ year: 2021, month: 2 }), ...daysOfMonth({ year: 2021, month: 3 })];
  expect(days.flatMap((each) => periodMark(each, range("02-27 03-02")) ?? [])).toEqual([
    { startingDay: true, endingDay: false },
    { startingDay: false, endingDay: false },
    { startingDay: false, endingDay: false },
    { startingDay: false, endingDay: true },
  ]);
  expect(range("03-02 02-27")).toEqual([]);
});

test("a day's timestamp is its midnight in UTC, also early in the morning in China", () => {
  const expected = { year: 2021, month: 3, day: 7, timestamp: Date.UTC(2021, 2, 7), dateString: "2021-03-07" };
  expect(day("2021-3-7")).toEqual(expected);
  expect(localDay(new Date(2021, 2, 7, 0, 30))).toEqual(expected);
  expect(["", "昨天", null].map(createCalendarObject)).toEqual([undefined, undefined, undefined]);
});

test.each([
  ["2021-01-31", 1, "2021-02-28"],
  ["2024-01-31", 1, "2024-02-29"],
  ["2024-02-29", 12, "2025-02-28"],
  ["2021-12-15", 1, "2022-01-15"],
  ["2021-01-15", -1, "2020-12-15"],
])("%s, turned by %i months, is %s", (from, months, to) => {
  expect(dayIn(addMonths(day(from), months), day(from).day).dateString).toBe(to);
});
