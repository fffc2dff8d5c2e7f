import type { RouteTable } from "@/common";
import type {
  ControlGroupRecord,
  ControllerButtonRecord,
  ControllerButtonSettings,
  ControllerGroupRecord,
  DeviceRecord,
  DeviceRef,
  LinkageRecord,
  ResultRecord,
} from "@/records";

type Controller = { deviceInfo: Pick<DeviceRef, "device_id"> };

interface Params {
  ControllerDetail: { deviceID: string };
  ControllerButtonConfig: Controller & {
    usedIOList: number[];
    config?: ControllerButtonRecord;
    callback?: (sent: ControllerButtonSettings) => void;
  };
  ControllerIOConfig: { initIO?: number | "" | null; usedIOList: number[]; callback?: (pin: number | null) => void };
  ControllerButtonSelectPage: {
    title: string;
    list: ControllerButtonRecord[];
    asyncTask: (selected: ControllerButtonRecord[]) => Promise<ResultRecord>;
    callback?: (selected: ControllerButtonRecord[]) => void;
  };
  ControllerGroupDetail: Controller & {
    group: ControllerGroupRecord;
    rawConfig: ControllerButtonRecord[];
    buttonsNotInGroup: ControllerButtonRecord[];
  };
  ControllerOperationLog: { deviceID: string; deviceName?: string; buttons: ControllerButtonRecord[] };
  ControlGroup: { group: ControlGroupRecord };
  ControlGroupDeviceSelector: { groupID: string; addedIDList?: string[] };
  ControlGroupAuthing: { groupID: string };
  LinkageProfile: { mode: "add" } | { mode: "alter"; initData: LinkageRecord };
  LinkageDeviceSelector: { type: "controlDevice" | "collectDevice"; callback: (devices: DeviceRecord[]) => void };
  LinkageLog: { id?: string; name?: string };
  IntelligenceControl: undefined;
  IntelligenceRegionManage: undefined;
  IntelligenceRegionDevice: undefined;
  LinkageControlList: undefined;
  LinkageControlDetail: undefined;
  LinkageControlEdit: undefined;
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const controlRoutes: RouteTable<Params> = {
  ControllerDetail: { id: (p) => p.deviceID, load: () => import("./controller/panel/ControllerDetail") },
  ControllerButtonConfig: { id: "each", load: () => import("./controller/form/ControllerButtonConfig") },
  ControllerIOConfig: { kind: "overlay", id: "each", load: () => import("./controller/form/ControllerIOConfig") },
  ControllerButtonSelectPage: { id: "each", load: () => import("./controller/ControllerButtonSelectPage") },
  ControllerGroupDetail: { id: (p) => p.group.id, load: () => import("./controller/ControllerGroupDetail") },
  ControllerOperationLog: { id: (p) => p.deviceID, load: () => import("./controller/ControllerOperationLog") },
  ControlGroup: { id: (p) => p.group.id },
  ControlGroupDeviceSelector: { id: (p) => p.groupID },
  ControlGroupAuthing: { id: (p) => p.groupID },
  LinkageProfile: { id: "each" },
  LinkageDeviceSelector: { id: "each" },
  LinkageLog: { id: (p) => p.id },
  IntelligenceControl: {},
  IntelligenceRegionManage: {},
  IntelligenceRegionDevice: {},
  LinkageControlList: {},
  LinkageControlDetail: {},
  LinkageControlEdit: {},
};
