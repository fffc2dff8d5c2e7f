import { describe, expect, test, vi } from "vitest";
import { statisticsByType } from "@/common";
import type { CollectDataRecord, DailyStatRecord } from "@/records";
import { setCollectDataType, store } from "@/store";
import { boxesOf } from "./analysis/boxes";
import { topicOfDays, topicsOfDay } from "./analysis/topics";
import { chartOf } from "./course";
import { dailyCurves } from "./curves";
import { boardOf } from "./older/board";
import { periodOf } from "./older/periods";
import { summariesOfDay, summaryOfPeriod } from "./older/summaries";
import { inTimeOrder, samplesByType } from "./samples";
import { windSlices } from "./windRing";

const NAMES = { 1: "温度", 4: "光照", 5: "雨量", 6: "风向", 22: "时长", 32: "最大风速", 33: "平均风速", 34: "风力" };
const entries = Object.entries(NAMES).map(([type, name]) => [type, { type: Number(type), name, unit: "u" }]);
store.dispatch(setCollectDataType(Object.fromEntries(entries)));

const date = (month: number, day: number, year = 2024) => new Date(year, month - 1, day);
type Figures = [min: number, max: number, sum: number, average: number | null];
const row = (start: Date, [min, max, sum, average]: Figures = [1, 2, 3, 4]) =>
  [start.getTime() / 1000, min, 0, max, 0, sum, average] as DailyStatRecord;
const rowsOf = (type: number, values: CollectDataRecord[string][]) =>
  values.map((value, index) => ({ 0: index + 1, [type]: value }));
const written = (figures: ReturnType<typeof boxesOf>) =>
  figures.map(({ caption, value, unit }) => `${caption} ${value}${unit}`).join("，");

describe("采集的数据", () => {
  test("按类型分列，从旧到新；空键、照片、视频和没有时间的记录不算", async () => {
    const rows = [{ 0: 3, 45: 7, 1: "", 35: "微风" }, { 1: 9 }, { 0: 1, "-1": 5, 1: "20.5", 11: "a.jpg", 12: "a.mp4" }];
    expect(await samplesByType(inTimeOrder(rows), [35])).toEqual([
      { type: 1, at: [1000, 3000], values: [20.5, null] },
      { type: 45, at: [3000], values: [7] },
    ]);
  });

  test("一个月的分钟数据分几次读完，中间屏幕有空应答", async () => {
    const meanwhile = vi.fn();
    setTimeout(meanwhile);
    const [samples] = await samplesByType(rowsOf(1, Array(43_200).fill(1)), []);
    expect(meanwhile).toHaveBeenCalled();
    expect(samples?.values).toHaveLength(43_200);
  });
});

describe("风向环", () => {
  const times = (count: number, value: string | number | null) => Array(count).fill(value);

  test.each([
    ["无风不算在内", [...times(47, 0), "", "0", null, ...times(25, "东"), ...times(25, "南")], "东50% 南50%"],
    ["整数在前，第一个补足100", ["北", 90, 45], "45°34% 90°33% 北33%"],
    ["全天无风", [0, ""], ""],
  ])("%s", (_, values, shares) => {
    const slices = windSlices(rowsOf(6, values));
    expect(slices.map(({ name, text }) => name + text).join(" ")).toBe(shares);
    expect(chartOf({ type: 6, slices }, "") === undefined).toBe(shares === "");
  });

  test("方向很多时也没有负的份额", () => {
    const degrees = Array.from({ length: 144 }, (_, index) => index + 1);
    const shares = windSlices(rowsOf(6, degrees)).map(({ value }) => value);
    expect([Math.min(...shares), shares.reduce((sum, share) => sum + share)]).toEqual([0, 100]);
  });
});

describe("统计分析", () => {
  test.each([
    [1, "平均温度 1.67u，最大温度 2.5u，最小温度 0u"],
    [5, "总雨量 5u，最大雨量 2.5u"],
    [6, ""],
    [32, "最大风速 2.5u"],
    [33, "平均风速 1.67u"],
    [34, "最大风力 2.5u，最小风力 0u"],
    [45, "平均数据类型45 1.67，最大数据类型45 2.5，最小数据类型45 0"],
  ])("一天里类型 %i 的数字，只算有数值的", async (type, boxes) => {
    const [topic] = await topicsOfDay(rowsOf(type, [0, 2.5, "", null, 2.5]));
    expect(written(boxesOf(topic))).toBe(boxes);
  });

  const days = [row(date(5, 8), [0, 900, 30, null]), row(date(5, 7), [36, 3600, 12.5, 1800])];

  test.each([
    [1, { 最大: [3600, 900], 最小: [36, 0] }, "平均温度 1800u，最大温度 3600u，最小温度 0u"],
    [4, { 最大: [3600, 900] }, "平均光照 1800u，最大光照 3600u，最小光照 0u"],
    [5, { 总: [12.5, 30] }, "总雨量 42.5u，最大雨量 3600u"],
    [22, { 最大: [1, 0.25] }, "平均时长 0.5u，最大时长 1u，最小时长 0u"],
  ])("几天里类型 %i 的曲线和数字", (type, curves, boxes) => {
    const [topic] = statisticsByType({ [type]: days, "-1": days }).map(topicOfDays);
    expect(topic?.course).toMatchObject({ curves: Object.entries(curves).map(([name, values]) => ({ name, values })) });
    expect(written(boxesOf(topic))).toBe(boxes);
  });

  test("详情里的光照时长只留一位小数", () => {
    expect(dailyCurves({ type: 26, rows: days }, 1).curves).toEqual([{ name: "最大", values: [0.3, 1] }]);
  });
});

describe("日周月年", () => {
  const now = new Date(2024, 4, 4, 15);

  test.each([
    ["日", "2月5日"],
    ["周", "今周(4/28 - 5/4)"],
    ["月", "今月(2/1 - 2/29)"],
    ["年", "今年2024"],
  ] as const)("%s", (unit, label) => expect(periodOf(unit, date(2, 5), now).label).toBe(label));

  test("一天的类型以最新的记录为准", () => {
    const rows = [
      { 0: 1, 1: 20, 2: 50, 5: 0.5, 32: 9 },
      { 0: 2, "-1": 1, 1: 21, 5: 1, 6: 90, 11: "a.jpg", 14: 1, 29: 90, 32: 7, 33: "", 36: 1 },
    ];
    expect(summariesOfDay(rows).map((summary) => [summary.type, written(boardOf(summary))])).toEqual([
      [1, "平均温度 20.5u，最大温度 21.0u，最小温度 20.0u"],
      [5, "总雨量 1.5u，最大雨强 1.0mm/15min"],
      [6, ""],
      [32, "最大风速 9.0u"],
      [33, ""],
    ]);
  });

  test.each([
    [1, [7200, null, null, null, 3600], "平均温度 --u，最大温度 7200.0u，最小温度 900.0u"],
    [5, [1, null, null, null, 2], "总雨量 3.0u"],
    [6, [1800, 900, 900, 900, 900], ""],
    [22, [0.5, null, null, null, 0.25], "总时长 3.0u"],
  ])("类型 %i：缺的日子留空，最后一行之后不留", (type, values, board) => {
    const rows = [row(date(4, 28), [1800, 7200, 1, null]), row(date(5, 2), [900, 3600, 2, null])];
    const summary = summaryOfPeriod({ type, rows }, periodOf("周", now, now));
    expect(summary.course).toMatchObject({ at: [28, 29, 30, 31, 32].map((day) => date(4, day).getTime()) });
    expect(summary.course).toHaveProperty("curves.0.values", values);
    expect(written(boardOf(summary))).toBe(board);
  });

  test("往年缺的月份记在那一年；最多用十二行", () => {
    const months = (from: number, length: number) => Array.from({ length }, (_, index) => date(from + index, 1, 2022));
    const drawn = (starts: Date[]) =>
      summaryOfPeriod({ type: 1, rows: starts.map((start) => row(start)) }, periodOf("年", date(6, 1, 2022))).course;
    expect(drawn(months(3, 1))).toMatchObject({ at: months(1, 3).map(Number) });
    expect(drawn(months(1, 13))).toMatchObject({ at: months(1, 12).map(Number) });
  });
});
