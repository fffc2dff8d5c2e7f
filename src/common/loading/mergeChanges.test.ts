import { expect, test } from "vitest";
import { mergeChanges } from "./mergeChanges";

const device = (device_id: string, more = {}) => ({ device_id, ...more });
const limit = (symptom: string, high: number, more = {}) => ({ symptom, high, ...more });

test.each<[title: string, before: unknown, after: unknown, newest: unknown, merged: unknown]>([
  [
    "改了名，别人关掉的仍是关的",
    { name: "浇水", on: 1 },
    { name: "浇水2", on: 1 },
    { name: "浇水", on: 0, log: 3 },
    { name: "浇水2", on: 0, log: 3 },
  ],
  ["两边改了同一项，算自己的", { name: "甲" }, { name: "乙" }, { name: "丙" }, { name: "乙" }],
  [
    "各加一台、各删一台",
    [device("A"), device("B"), device("C")],
    [device("B"), device("C"), device("X")],
    [device("A"), device("B", { name: "新名" }), device("Y")],
    [device("B", { name: "新名" }), device("Y"), device("X")],
  ],
  ["两边加了同一台，只算一次", [], [device("A")], [device("A", { name: "甲" })], [device("A", { name: "甲" })]],
  [
    "编号有时是数字，有时是文字",
    [device("7")],
    [device("7"), device("8")],
    [{ device_id: 7 }],
    [{ device_id: 7 }, device("8")],
  ],
  [
    "没有编号的，原位改动不变成两条",
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 3), limit("热", 30)],
    [limit("冷", 5), limit("热", 35), limit("干", 9)],
    [limit("冷", 3), limit("热", 35), limit("干", 9)],
  ],
  [
    "回答丢了的添加，再存一次也只有一条",
    [limit("冷", 5)],
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5, { id: 1 }), limit("热", 30, { id: 2 })],
    [limit("冷", 5, { id: 1 }), limit("热", 30, { id: 2 })],
  ],
  [
    "别人删掉的不再回来，除非自己正在改它",
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5), limit("热", 31)],
    [],
    [limit("热", 31)],
  ],
  [
    "别人没动过，自己的顺序就是结果",
    [device("A"), device("B")],
    [device("B"), device("A")],
    [device("A"), device("B")],
    [device("B"), device("A")],
  ],
  ["星期这样的值整个算一项", { week: [0, 0, 1] }, { week: [1, 0, 1] }, { week: [0, 1, 1] }, { week: [1, 0, 1] }],
  ["各加一张照片，各删一张", ["a", "b", "c"], ["b", "c", "x"], ["a", "b", "y"], ["b", "y", "x"]],
  [
    "原来还没有列表",
    { list: null },
    { list: [device("A")] },
    { list: [device("B")] },
    { list: [device("B"), device("A")] },
  ],
])("%s", (_title, before, after, newest, merged) => {
  expect(mergeChanges(before, after, newest)).toEqual(merged);
});
