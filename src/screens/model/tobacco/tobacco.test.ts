import { expect, test } from "vitest";
import type { StatisticsRecord } from "@/records";
import { modelChartOf, stageBands } from "./chart/modelChart";
import { statRows } from "./modelRows";

test("a stage never starts before the one before has ended, and none lies beyond the last day", () => {
  const days = [1, 2, 3, 5, 6].map((day) => new Date(2024, 4, day).getTime());
  const stages = [
    ["2024-04-01", "2024-05-03"],
    ["2024-05-02", "2024-05-04"],
    ["2024-06-01", "2024-06-20"],
  ].map(([start_time = "", end_time = ""]) => ({ node_name: "", cycle_time_duration: { start_time, end_time } }));
  expect(stageBands(days, stages).map(({ from, to }) => `${from}-${to}`)).toEqual(["0-2", "2-3", "4-4"]);
});

test("there is a chart only while both series have days", () => {
  const model = {
    chart_list: { plant_height: [{ 100: { value: 9, basic_accumulated_data: 12, unit: "cm" } }], plant_leaf: [] },
  };
  const land: StatisticsRecord = { 1: [[100, 0, 0, 0, 0, 0, 21]], 2: [] };
  expect(modelChartOf(model, "plant_height", land, "1")?.series).toMatchObject([
    { name: "株高", values: [9], notes: [{ name: "积温", values: [12] }] },
    { values: [21] },
  ]);
  expect(modelChartOf(model, "plant_leaf", land, "1")).toBeUndefined();
  expect(modelChartOf(model, "plant_height", land, "2")).toBeUndefined();
});

test("the temperatures make two rows, and light is told in whole hours", () => {
  const value = {
    max_air_tem: 31,
    max_air_tem_collect_time: new Date(2024, 4, 1, 14, 5).getTime() / 1000,
    min_air_tem: 0,
  };
  const basic_accumulated_info = [
    { key: "temp_summary", name: "温度", value },
    { key: "total_light_time", name: "光照", value: 5400, unit: "h" },
  ];
  expect(statRows({ basic_accumulated_info })).toMatchObject([
    { name: "最大温度", value: 31, time: "2024-05-01 14:05" },
    { name: "最小温度", value: 0, time: null },
    { name: "光照", value: 2, unit: "h" },
  ]);
});
