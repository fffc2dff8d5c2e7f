import { expect, test } from "vitest";
import { differenceComplaint, limitsComplaint } from "./checks";

test.each([
  ["", "", "必须填写至少一个临界值"],
  ["1e3", "+5", "最大值必须是数字"],
  ["", ".5", "最小值必须是数字"],
  ["9", "10", "最小值不能大于最大值"],
  ["5", "5.0", "两个临界值不能一样"],
  ["10", "9", undefined],
  ["0", "", undefined],
  ["-0.5", "", undefined],
])("上限 %j、下限 %j：%s", (max, min, complaint) => expect(limitsComplaint(max, min)).toBe(complaint));

test.each([
  ["", "阈值不能为空"],
  ["5.", "请填写正确的数值"],
  ["0", undefined],
])("相差 %j：%s", (difference, complaint) => expect(differenceComplaint(difference)).toBe(complaint));
