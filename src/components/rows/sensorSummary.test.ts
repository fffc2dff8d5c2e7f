import { expect, test } from "vitest";
import type { SensorConfigRecord } from "@/records";
import { setCollectDataType, store } from "@/store";
import { describeSensorConfig, sensorSummary } from "./sensorSummary";

store.dispatch(setCollectDataType({ 1: { type: 1, name: "温度", unit: "℃" } }));

test.each<[string, Partial<SensorConfigRecord>]>([
  ["采集间隔30分钟", { sensor_type: 7, time_config: [{ interval_time: 30 }] }],
  ["联动模式", { sensor_type: 7, time_config: [{ interval_time: 0 }] }],
  ["暂无配置", { sensor_type: 7, time_config: [] }],
  ["暂无配置", { sensor_type: 8, threshold_config: { represent_key: 1, threshold_value: "" } }],
  ["温度小于0℃", { sensor_type: 8, threshold_config: { represent_key: 1, control: 1, threshold_value: 0 } }],
  [
    "开始时间00:05    结束时间18:00    持续时间5分钟",
    { sensor_type: 8, time_config: [{ start_hour: 0, start_minute: 5, end_hour: 18, end_minute: 0, last_time: 5 }] },
  ],
])("a function reads %s", (summary, config) => {
  expect(sensorSummary(config as SensorConfigRecord)).toBe(summary);
});

const WINDOW = { start_hour: 8, start_minute: 0, end_hour: 18, end_minute: 0, last_time: 10 };

test.each<[string[], Partial<SensorConfigRecord>]>([
  [["暂无配置"], { sensor_type: 8, threshold_config: {}, time_config: null }],
  [["采集间隔0分钟"], { sensor_type: 7, time_config: [{ interval_time: 0 }] }],
  [
    ["安装高度180cm", "备注"],
    { sensor_type: 7, form_design_list: [{ name: "安装高度", value: "180", unit: "cm" }, { name: "备注" }] },
  ],
  [
    ["温度大于30℃", "开始时间08:00", "结束时间18:00", "间隔时间60分钟", "持续时间10分钟"],
    {
      sensor_type: 8,
      threshold_config: { represent_key: 1, control: 0, threshold_value: 30 },
      time_config: [{ ...WINDOW, interval_time: 60 }],
    },
  ],
  [
    ["开始时间08:00", "持续时间10分钟", "开始时间17:05", "持续时间0分钟"],
    { sensor_type: 8, time_config: [WINDOW, { start_hour: 17, start_minute: 5, last_time: 0 }] },
  ],
])("a function's card reads %j", (lines, config) => {
  expect(describeSensorConfig(config as SensorConfigRecord).split("\n")).toEqual(lines);
});
