import { type Row, row, SERVICE } from "./row";
import { deviceRef } from "./samples";

const monitor = (variant: string, id: string, shows: string) =>
  row("DeviceMonitor", { variant, shows, params: { device: deviceRef(id) } });

const named = (id: string) => ({ ...deviceRef(id), device_name: "一号棚" });

export const device: Row[] = [
  row("TabDevice", { shows: "66/70 在线" }),
  row("TabDevice", { variant: "rules", shows: "高温通风", presses: ["智能页"] }),
  row("TabDevice", { variant: "groups", shows: "东棚灌溉", presses: ["智能页", "控制组"] }),
  row("DeviceList", {
    shows: "示范棚节点",
    params: { data: { device_type: 5, deviceIdList: ["D050001"], farm_id: "", land_id: "" } },
  }),
  monitor("of a node", "D050001", "空气温度"),
  monitor("of a monitor", "D010001", "示范棚监测仪"),
  row("QRCode", {
    shows: "D010001",
    params: { data: { qrcodePath: `${SERVICE}/oss/demo/qr/D010001.png`, deviceId: "D010001" } },
  }),
  row("DeviceMeasuring", { shows: "传感数据", params: { device: deviceRef("D050001") } }),
  row("History", { shows: "历史数据", params: { deviceInfo: deviceRef("D020002") } }),
  row("History", {
    variant: "with films",
    shows: "下一年",
    params: { deviceInfo: deviceRef("D020001") },
    presses: ["全天时景"],
  }),
  row("DeviceImageList", { shows: "24小时", params: { deviceInfo: named("D100001") } }),
  row("AnnualCumulativeTemperature", { shows: "积温查询", params: deviceRef("D010001") }),
  row("Statistics2", { shows: "平均空气温度", params: { deviceInfo: named("D010001") } }),
  row("Statistics", { shows: "平均空气温度", params: { deviceInfo: named("D010001") } }),
  row("DeviceLatestChartDetail", { shows: "空气温度(℃)", params: { chartConfig: named("D060001") } }),
  row("DeviceStatChartDetail", { shows: "空气温度(℃)", params: { chartConfig: named("D010001") } }),
  row("DeviceBatteryAndSignalAnalyse", {
    shows: "逐点查看电量",
    params: { device: deviceRef("D010001"), dataType: "battery_level", title: "电量", unit: "v" },
  }),
];
