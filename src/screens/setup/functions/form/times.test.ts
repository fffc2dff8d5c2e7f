import { expect, test } from "vitest";
import { formatDuration, formatInterval } from "./times";

test.each([
  [null, "", ""],
  [0, "", ""],
  [30, "30分钟", "0小时30分"],
  [60, "1小时0分钟", "1小时0分"],
  [1530, "25小时30分钟", "25小时30分"],
])("%s minutes read %j as a duration and %j as an interval of collecting", (minutes, duration, interval) => {
  expect([formatDuration(minutes), formatInterval(minutes)]).toEqual([duration, interval]);
});
