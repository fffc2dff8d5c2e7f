import { expect, test } from "vitest";
import { mainTypeOf, todayOf, warmthColor } from "./today";

const at = (hour: number, minute = 0) => new Date(2024, 4, 1, hour, minute).getTime() / 1000;

test.each([
  ["温度优先", 1, { 0: 1, 1: 20, 2: 50 }, 1],
  ["没有温度时取编号最小的，风向和开关除外", 3, { "-1": "", 6: 90, 14: 1, 16: 7, 38: 400 }, 16],
  ["测风仪总是看风速", 9, { 1: 20 }, 30],
  ["只有时间、照片和风向时没有主数值", 1, { 0: 1, 6: 90, 11: "a.jpg" }, undefined],
])("%s", (_, deviceType, record, type) => {
  expect(mainTypeOf(record, deviceType)).toBe(type);
});

test("曲线取每小时的第一个数，最高最低看全天；没有数的行不算", () => {
  const newestFirst = [
    { 0: at(10, 5), 11: "a.jpg" },
    { 0: at(9, 30), 1: 31 },
    { 0: at(9, 10), 1: "22.5" },
    { 0: at(9), 1: null },
    { 0: at(8, 20), 1: "" },
    { 0: at(8, 10), 1: 12 },
    { 0: at(8), 1: 15 },
    { 0: at(7), 2: 60 },
  ];
  expect(todayOf(newestFirst, 1)).toEqual({
    type: 1,
    max: 31,
    min: 12,
    points: [
      { time: "08:00", value: 15 },
      { time: "09:00", value: 22.5 },
    ],
  });
  expect(todayOf([], 1)).toBeUndefined();
  expect(todayOf([{ 0: at(8), 1: "故障" }], 1)).toBeUndefined();
});

test("到了 27 度曲线才变黄", () => {
  expect([26.9, 27, 45].map(warmthColor)).toEqual(["#2B9A4E", "#FED403", "#FF5A10"]);
});
