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
    "报警区间的两头是一回事，不拼成空的",
    { data_type: 1, set_min_range: 35, set_max_range: 80 },
    { data_type: 1, set_min_range: 35, set_max_range: 40 },
    { data_type: 1, set_min_range: 45, set_max_range: 80, name: "气温" },
    { data_type: 1, set_min_range: 35, set_max_range: 40, name: "气温" },
  ],
  [
    "时和分也是：拼出来的钟点谁也没选过",
    [{ time: { hour: 17, minute: 30 }, duration: 600 }],
    [{ time: { hour: 18, minute: 30 }, duration: 600 }],
    [{ time: { hour: 17, minute: 0 }, duration: 900 }],
    [{ time: { hour: 18, minute: 30 }, duration: 900 }],
  ],
  [
    "一台设备的编号和类型也是",
    [{ config: { device_id: "A", device_type: 1, period: 7 } }],
    [{ config: { device_id: "X", device_type: 1, period: 7 } }],
    [{ config: { device_id: "Y", device_type: 4, period: 30 } }],
    [{ config: { device_id: "X", device_type: 1, period: 30 } }],
  ],
  [
    "定时和周期不混在一起",
    { type: 2, time_config: [{ start_hour: 6 }] },
    { type: 1, time_config: [{ interval_time: 60 }] },
    { type: 2, time_config: [{ start_hour: 6 }, { start_hour: 18 }], control_status: 1 },
    { type: 1, time_config: [{ interval_time: 60 }], control_status: 1 },
  ],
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
    [{ device_id: 7 }, { device_id: 9 }],
    [{ device_id: 7 }, { device_id: 9 }, device("8")],
  ],
  [
    "没有编号的，原位改动不变成两条",
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 3), limit("热", 30)],
    [limit("冷", 5), limit("热", 35), limit("干", 9)],
    [limit("冷", 3), limit("热", 35), limit("干", 9)],
  ],
  [
    "改了一条又加了一条，顺序不变",
    [limit("冷", 5), limit("热", 30), limit("干", 9)],
    [limit("冷", 3), limit("热", 30), limit("干", 9), limit("湿", 90)],
    [limit("冷", 5), limit("热", 35), limit("干", 9)],
    [limit("冷", 3), limit("热", 35), limit("干", 9), limit("湿", 90)],
  ],
  ["换掉的封面仍是第一张", ["a", "b"], ["x", "b"], ["a", "b", "c"], ["x", "b", "c"]],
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
  [
    "列了两次的设备还是两次",
    [device("A"), device("A")],
    [device("A"), device("A"), device("X")],
    [device("A"), device("A"), device("Y")],
    [device("A"), device("A"), device("Y"), device("X")],
  ],
  [
    "刚加的两条还一样，也是两条",
    [limit("冷", 5)],
    [limit("冷", 5), limit("", 0), limit("", 0)],
    [limit("冷", 3)],
    [limit("冷", 3), limit("", 0), limit("", 0)],
  ],
  ["自己删掉一张照片，别人换上的那张还在", ["a"], [], ["b"], ["b"]],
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

test.each<[title: string, opened: unknown, sent: unknown, after: unknown, newest: unknown, merged: unknown]>([
  [
    "改回来的就是改回来了",
    { name: "甲" },
    { name: "乙" },
    { name: "甲" },
    { name: "乙", on: 1 },
    { name: "甲", on: 1 },
  ],
  [
    "再存一次也只有一条，即使服务器给了编号",
    [limit("冷", 5)],
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5, { id: 1 }), limit("热", 30, { id: 2 })],
    [limit("冷", 5, { id: 1 }), limit("热", 30, { id: 2 })],
  ],
  [
    "刚加上又改过的，仍是一条",
    [limit("冷", 5)],
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5), limit("热", 35)],
    [limit("冷", 5), limit("热", 30)],
    [limit("冷", 5), limit("热", 35)],
  ],
  [
    "刚加上又删掉的，不再回来，哪怕存下的和送出的不全一样",
    [device("A")],
    [device("A"), device("B", { name: "乙", status: 1 })],
    [device("A")],
    [device("A"), device("B", { name: "乙" })],
    [device("A")],
  ],
  ["刚删掉又加回来的，还在", [device("A")], [], [device("A")], [], [device("A")]],
  [
    "没有送到的，现在才算",
    { list: [device("A")] },
    { list: null },
    { list: null },
    { list: [device("A")], on: 1 },
    { list: null, on: 1 },
  ],
])("保存过却没有听到回答：%s", (_title, opened, sent, after, newest, merged) => {
  expect(mergeChanges(opened, after, newest, sent)).toEqual(merged);
});
