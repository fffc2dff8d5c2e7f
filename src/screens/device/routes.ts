import type { RouteTable } from "@/common";
import type { CollectTarget, DeviceRef } from "@/records";

type NamedDevice = DeviceRef & { device_name?: string };

/** The sensors of one node share its id. */
const targetOf = ({ deviceInfo }: { deviceInfo?: CollectTarget }) =>
  [deviceInfo?.device_id, deviceInfo?.node_id, deviceInfo?.sensor_version].join();

interface Params {
  TabDevice: undefined;
  DeviceList: { data: { device_type: number; deviceIdList: string[]; farm_id: string; land_id: string } };
  QRCode: { data: { qrcodePath?: string; deviceId?: string } };
  DeviceMonitor: { device: DeviceRef };
  AnnualCumulativeTemperature: DeviceRef;
  DeviceImageList: { deviceInfo: NamedDevice; period?: number };
  History: { deviceInfo?: CollectTarget };
  Statistics: { deviceInfo: CollectTarget };
  Statistics2: { deviceInfo?: CollectTarget };
  DeviceLatestChartDetail: { chartConfig: NamedDevice };
  DeviceStatChartDetail: { chartConfig: NamedDevice & { period?: number } };
  DeviceMeasuring: { device: DeviceRef };
  DeviceBatteryAndSignalAnalyse: {
    device: DeviceRef;
    dataType: "battery_level" | "photovoltaic_voltage";
    title?: string;
    unit: string;
  };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const deviceRoutes: RouteTable<Params> = {
  TabDevice: { kind: "tab", load: () => import("./tab/TabDevice") },
  DeviceList: { id: "each", load: () => import("./list/DeviceList") },
  QRCode: { id: (p) => p.data.deviceId, load: () => import("./qr/QRCode") },
  DeviceMonitor: { id: (p) => p.device.device_id, load: () => import("./monitor/DeviceMonitor") },
  AnnualCumulativeTemperature: {
    id: (p) => p.device_id,
    load: () => import("./statistics/AnnualCumulativeTemperature"),
  },
  DeviceImageList: { id: (p) => p.deviceInfo.device_id, load: () => import("./images/DeviceImageList") },
  History: { id: targetOf, load: () => import("./history/History") },
  Statistics: { id: targetOf, load: () => import("./statistics/older/Statistics") },
  Statistics2: { id: targetOf, load: () => import("./statistics/analysis/Statistics2") },
  DeviceLatestChartDetail: {
    id: (p) => p.chartConfig.device_id,
    load: () => import("./statistics/details/DeviceLatestChartDetail"),
  },
  DeviceStatChartDetail: {
    id: (p) => p.chartConfig.device_id,
    load: () => import("./statistics/details/DeviceStatChartDetail"),
  },
  DeviceMeasuring: { id: (p) => p.device.device_id, load: () => import("./health/DeviceMeasuring") },
  DeviceBatteryAndSignalAnalyse: { id: "each", load: () => import("./statistics/DeviceBatteryAndSignalAnalyse") },
};
