import { expect, test } from "vitest";
import type { SensorConfigRecord } from "@/records";
import { setCollectDataType, store } from "@/store";
import { sensorSummary } from "./sensorSummary";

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
