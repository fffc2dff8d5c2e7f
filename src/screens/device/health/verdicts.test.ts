import { expect, test } from "vitest";
import { findingOf } from "./verdicts";

const PANEL = "photovoltaic_voltage_update_time";

test.each([
  ["rssi", 1, "信号", "差", "StatusWarn"],
  ["rssi", 5, "信号", "未知", "StatusWarn"],
  ["config_status", 2, "配置状态", "生效", "StatusRight"],
  ["recharge_status", 3, "充电状态", "未充电", "StatusError"],
  ["data_status", null, "传感数据", "未知", "StatusWarn"],
  [PANEL, new Date(2024, 2, 5, 8, 7).getTime() / 1000, "光伏板更新时间", "2024/03/05 08:07", "StatusRight"],
  [PANEL, 0, "光伏板更新时间", "未知", "StatusWarn"],
  ["main_board_temp", 0, "检测项", "未知", "StatusWarn"],
])("%s with the code %s", (key, code, title, verdict, icon) => {
  expect(findingOf(key, code)).toEqual({ title, verdict, icon });
});
