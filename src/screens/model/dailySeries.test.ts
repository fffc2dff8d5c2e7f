import { expect, test } from "vitest";
import type { DailyStatRecord } from "@/records";
import { dailySeries, statTypesOf } from "./dailySeries";

const NEWEST_FIRST: DailyStatRecord[] = [
  [200, 1, 0, 5400, 0, 7.125, 4.556],
  [100, 2, 0, 12_600, 0, 0, 3],
];

test.each([
  ["temperature: the average", 1, 1, [3, 4.56]],
  ["rain: the sum", 5, 1, [0, 7.13]],
  ["light: the longest in hours", 22, 1, [3.5, 1.5]],
  ["light in whole hours", 26, 0, [4, 2]],
])("%s", (_, dataType, hourDecimals, values) => {
  const series = dailySeries(
    { [dataType]: NEWEST_FIRST },
    { dataType, statType: statTypesOf(dataType)[0], hourDecimals },
  );
  expect(series).toEqual({ at: [100_000, 200_000], values });
});
