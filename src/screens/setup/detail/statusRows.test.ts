import { expect, test } from "vitest";
import { statusRowsOf } from "./statusRows";

test.each<[Parameters<typeof statusRowsOf>[0], string]>([
  [{}, "设备状态 ()"],
  [{ status: "offline", rssi: null, battery_level: "" }, "设备状态 (离线)"],
  [{ status: "maintain", config_status: 7, recharge_status: 2 }, "设备状态 (), 配置状态 (未知), 充电状态 (充电异常)"],
  [{ status: "online", config_status: 1, recharge_status: 1 }, "设备状态 在线, 配置状态 已配置, 充电状态 充电完成"],
  [{ status: "online", device_type: 13, battery_level: 40 }, "设备状态 在线, 设备电量 40%"],
  [{ status: "online", device_type: 5, battery_level: 6.1 }, "设备状态 在线, 设备电量 6.1V"],
  [
    { status: "unused", config_status: 0, photovoltaic_voltage: 0, rssi: 0, main_board_temp: 0 },
    "设备状态 (未启用), 配置状态 (未配置), 光伏板电压 0V, 信号 0, 主板温度 0℃",
  ],
])("%j reads, with what is muted in brackets: %s", (device, expected) => {
  const rows = statusRowsOf(device).map(({ title, detail, muted }) => `${title} ${muted ? `(${detail})` : detail}`);
  expect(rows.join(", ")).toBe(expected);
});
