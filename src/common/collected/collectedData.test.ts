import { expect, test } from "vitest";
import { setCollectDataType, store } from "@/store";
import { collectedValue, collectedValues } from "./collectedData";

store.dispatch(
  setCollectDataType({ 1: { type: 1, name: "温度", unit: "℃" }, 14: { type: 14, name: "开关", unit: "次" } }),
);

test("time, photo, video and the key -1 are no values; the others stand in ascending order", () => {
  const record = { "-1": 7, 30: 2, 12: "a.mp4", 11: "a.jpg", 2: 60, 0: 1700000000 };
  expect(collectedValues(record).map(({ type }) => type)).toEqual([2, 30]);
});

test("a value of a type that the dictionary lacks still says what it is", () => {
  expect(collectedValues({ 1: 20, 99: 5 }).map(({ name }) => name)).toEqual(["温度", "数据类型99"]);
});

test.each([
  [1, 65.456, "65.456℃"],
  [99, 0.004, "0.004"],
  [99, 0.1 + 0.2, "0.3"],
  [1, 0, "0℃"],
  [1, "23.450", "23.450℃"],
  [1, "", "无"],
  [1, {}, "无"],
  [14, 1, "开"],
  [14, null, "关"],
  [99, 5, "5"],
])("type %i writes %j as %s", (type, value, written) => {
  expect(collectedValue(type, value).textWithUnit).toBe(written);
});
