import { expect, test } from "vitest";
import { type Period, type Side, withDay } from "./filter";

test.each([
  ["end 5", "5 5"],
  ["start 5, start 3", "3 5"],
  ["start 5, start 8", "8 8"],
  ["end 5, end 3", "3 3"],
  ["end 5, end 8", "5 8"],
  ["end 5, start 3", "3 5"],
  ["end 5, start 8", "8 5"],
  ["start 3, end 5, start 8", "8 5"],
])("依次选 %s，得到 %s：只有自动填的日子会让", (picks, days) => {
  let period: Period | undefined;
  for (const pick of picks.split(", ")) period = withDay(period, ...(pick.split(" ") as [Side, string]));
  expect(`${period?.start} ${period?.end}`).toBe(days);
});
