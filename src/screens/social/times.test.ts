import { expect, test } from "vitest";
import { letterTime, messageTime, timeHeader } from "./times";

const at = (month: number, day: number, hour: number, minute: number, year = 2025) =>
  new Date(year, month - 1, day, hour, minute).getTime() / 1000;
const now = at(5, 7, 10, 0) * 1000;

test.each([
  [at(5, 7, 0, 0), "00:00", "00:00"],
  [at(5, 6, 23, 59), "昨天23:59", "2025/05/06 23:59"],
  [at(5, 6, 0, 0), "昨天00:00", "2025/05/06 00:00"],
  [at(4, 7, 9, 5), "4月7日 09:05", "2025/04/07 09:05"],
  [at(12, 31, 9, 5, 2024), "2024年12月31日 09:05", "2024/12/31 09:05"],
  [null, "", ""],
])("%s reads %s on a message and %s on a letter", (moment, message, letter) => {
  expect([messageTime(moment, now), letterTime(moment, now)]).toEqual([message, letter]);
});

test.each([
  ["two minutes after the last", at(5, 7, 9, 2), at(5, 7, 9, 0), ""],
  ["after a longer pause", at(5, 7, 9, 3), at(5, 7, 9, 0), "09:03"],
  ["the oldest, of today", at(5, 7, 9, 0), undefined, ""],
  ["the oldest, of an earlier day", at(5, 6, 9, 0), undefined, "2025/05/06 09:00"],
  ["without a time", null, at(5, 6, 9, 0), ""],
])("the header of a letter: %s", (_, moment, older, header) => {
  expect(timeHeader(moment, older, now)).toBe(header);
});
