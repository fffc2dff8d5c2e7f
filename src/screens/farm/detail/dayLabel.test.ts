import { expect, test } from "vitest";
import { dayLabel } from "./dayLabel";

test.each([
  ["2021-04-29", "4月29日周四"],
  ["2021-04-30", "4月30日今天"],
  ["2021-05-01", "5月01日明天"],
  ["2021-05-02", "5月02日周日"],
  ["2021-05-30", "5月30日周日"],
  ["", ""],
])("4月30日深夜，%s 叫作“%s”", (date, label) => {
  expect(dayLabel(date, new Date(2021, 3, 30, 23, 50))).toBe(label);
});
