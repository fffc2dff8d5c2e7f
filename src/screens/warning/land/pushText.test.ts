import { expect, test } from "vitest";
import { describePush } from "./pushText";

test.each([
  [30, null, 30, "测量温度: 30℃，超出最高安全温度30℃"],
  [0, 0, 30, "测量温度: 0℃，低于最低安全温度0℃"],
  [22, 25, 20, "测量温度: 22℃，低于最低安全温度25℃"],
  [0, "", null, ""],
  [null, 0, 30, ""],
])("测得 %j，下限 %j，上限 %j", (current_value, setting_min_value, setting_max_value, text) => {
  const push = { type_represent: 1, type_name: "温度", current_value, setting_min_value, setting_max_value };
  expect(describePush(push, "℃")).toBe(text);
});
