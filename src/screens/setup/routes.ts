import type { RouteTable } from "@/common";
import type {
  DeviceBasePropertyRecord,
  DeviceRef,
  ScannedDeviceRecord,
  SensorCatalogRecord,
  SensorConfigRecord,
  UserCardRecord,
} from "@/records";
import type { SpareKinds } from "./functions/slots";

/** The callback answers false when saving has failed, and the form then stays open. */
type SaveFunction = { callback: (config: SensorConfigRecord) => unknown };
type FunctionForm = { mode: "ADD"; selSensor: SensorCatalogRecord } | { mode: "ALTER"; initConfig: SensorConfigRecord };
type Node = { deviceInfo: DeviceBasePropertyRecord; allConfigList: SensorConfigRecord[] };
type PlatformStatus = Pick<DeviceBasePropertyRecord, "qa_time_period" | "start_qa_time" | "platform_status">;

interface Params {
  HardwareTest: undefined;
  QRCodeScanner:
    | {
        specifyDeviceType?: number[];
        gatewayInfoCache?: DeviceBasePropertyRecord;
        justReturnDeviceInfo?: boolean;
        callback?: (scanned: ScannedDeviceRecord | UserCardRecord) => void;
      }
    | undefined;
  BindedNodeList: { gatewayID: string; nodeType: number };
  EsptouchConfig: undefined;
  NodeFeatureList: Node & SaveFunction & { mode: "ADD"; spare: SpareKinds };
  NodeFeatureConfig: Node & FunctionForm & SaveFunction;
  ZFeatureList: SaveFunction;
  ZFeatureConfig: FunctionForm & SaveFunction;
  DeviceDetail: { deviceID: string; deviceType: number; index?: number };
  DeviceLog: { deviceID: string; deviceName: string };
  DeviceLocationScene: {
    imgList: string[];
    deviceID: string;
    deviceType: number;
    callback?: (imagesJson: string) => void;
  };
  DeviceAuthManager: DeviceRef & { name: string };
  DeviceAuthing: DeviceRef;
  PlatformStatusManage: DeviceRef & PlatformStatus & { callback: (saved: PlatformStatus) => void };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const setupRoutes: RouteTable<Params> = {
  HardwareTest: { kind: "tab", load: () => import("./testing/HardwareTest") },
  QRCodeScanner: { id: "each", load: () => import("./scanner/QRCodeScanner") },
  BindedNodeList: { id: "each", load: () => import("./nodes/BindedNodeList") },
  EsptouchConfig: { load: () => import("./wifi/EsptouchConfig") },
  NodeFeatureList: { id: "each", load: () => import("./functions/catalog/NodeFeatureList") },
  NodeFeatureConfig: { id: "each", load: () => import("./functions/form/NodeFeatureConfig") },
  ZFeatureList: { id: "each", load: () => import("./functions/catalog/ZFeatureList") },
  ZFeatureConfig: { id: "each", load: () => import("./functions/form/ZFeatureConfig") },
  DeviceDetail: { id: (p) => p.deviceID, load: () => import("./detail/DeviceDetail") },
  DeviceLog: { id: (p) => p.deviceID, load: () => import("./log/DeviceLog") },
  DeviceLocationScene: { id: (p) => p.deviceID, load: () => import("./scene/DeviceLocationScene") },
  DeviceAuthManager: { id: (p) => p.device_id, load: () => import("./rights/DeviceAuthManager") },
  DeviceAuthing: { id: (p) => p.device_id, load: () => import("./rights/DeviceAuthing") },
  PlatformStatusManage: { id: (p) => p.device_id, load: () => import("./platform/PlatformStatusManage") },
};
