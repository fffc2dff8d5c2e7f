import type { RouteTable } from "@/common";
import type {
  ControlGroupRecord,
  ControllerButtonRecord,
  ControllerButtonSettings,
  ControllerGroupRecord,
  DeviceRef,
  LinkageDeviceRecord,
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
  /** It opens on its members unless `tab` says otherwise. */
  ControlGroup: { group: ControlGroupRecord; tab?: "users" };
  ControlGroupDeviceSelector: { groupID: string; addedIDList?: string[] };
  ControlGroupAuthing: { groupID: string };
  LinkageProfile: { mode: "add" } | { mode: "alter"; initData: LinkageRecord };
  LinkageDeviceSelector: {
    type: "controlDevice" | "collectDevice";
    callback: (devices: LinkageDeviceRecord[]) => void;
  };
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
  ControlGroup: { id: (p) => p.group.id, load: () => import("./group/ControlGroup") },
  ControlGroupDeviceSelector: { id: (p) => p.groupID, load: () => import("./group/ControlGroupDeviceSelector") },
  ControlGroupAuthing: { id: (p) => p.groupID, load: () => import("./group/ControlGroupAuthing") },
  LinkageProfile: {
    id: (p) => (p.mode === "alter" ? p.initData.id : "new"),
    load: () => import("./linkage/LinkageProfile"),
  },
  LinkageDeviceSelector: { id: (p) => p.type, load: () => import("./linkage/LinkageDeviceSelector") },
  LinkageLog: { id: (p) => p.id, load: () => import("./linkage/LinkageLog") },
  // Sketches with fixed content. Nothing leads to them.
  IntelligenceControl: { load: () => import("./sketches/IntelligenceControl") },
  IntelligenceRegionManage: { load: () => import("./sketches/IntelligenceRegionManage") },
  IntelligenceRegionDevice: { load: () => import("./sketches/IntelligenceRegionDevice") },
  LinkageControlList: { load: () => import("./sketches/LinkageControlList") },
  LinkageControlDetail: { load: () => import("./sketches/LinkageControlDetail") },
  LinkageControlEdit: { load: () => import("./sketches/LinkageControlEdit") },
};
