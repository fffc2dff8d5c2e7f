import { type Row, row, SERVICE } from "./row";
import { deviceRef } from "./samples";

const monitor = (variant: string, id: string, shows: string) =>
  row("DeviceMonitor", { variant, shows, params: { device: deviceRef(id) } });

export const device: Row[] = [
  row("TabDevice", { shows: "66/70 在线" }),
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
];
