import { Constants, deviceStatusText, reportsPercent, Utils } from "@/common";
import type { DeviceBasePropertyRecord } from "@/records";

const CONFIG_STATUS = ["未配置", "已配置", "生效", "失败"];

type Reading =
  "config_status" | "recharge_status" | "battery_level" | "photovoltaic_voltage" | "rssi" | "main_board_temp";

export interface StatusRowRecord {
  key: "status" | Reading;
  title: string;
  detail: string;
  /** All is not well. */
  muted?: boolean;
}

/** The rows of the banner: always the state, then every reading that the device has. */
export function statusRowsOf(device: Partial<DeviceBasePropertyRecord>): StatusRowRecord[] {
  const config = Number(device.config_status);
  const recharge = Number(device.recharge_status);
  const batteryUnit = reportsPercent(device.device_type ?? 0) ? "%" : "V";
  const rows: StatusRowRecord[] = [
    {
      key: "status",
      title: "设备状态",
      detail: deviceStatusText(device.status, ""),
      muted: device.status !== "online",
    },
    {
      key: "config_status",
      title: "配置状态",
      detail: CONFIG_STATUS[config] ?? "未知",
      muted: config !== 1 && config !== 2,
    },
    {
      key: "recharge_status",
      title: "充电状态",
      detail: Constants.RECHARGE_STATUS[recharge] ?? "",
      muted: recharge > 1,
    },
    { key: "battery_level", title: "设备电量", detail: `${device.battery_level}${batteryUnit}` },
    { key: "photovoltaic_voltage", title: "光伏板电压", detail: `${device.photovoltaic_voltage}V` },
    { key: "rssi", title: "信号", detail: `${device.rssi}` },
    { key: "main_board_temp", title: "主板温度", detail: `${device.main_board_temp}℃` },
  ];
  return rows.filter(({ key }) => key === "status" || !Utils.isEmpty(device[key]));
}
