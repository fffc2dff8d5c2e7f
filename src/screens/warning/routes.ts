import type { RouteName, RouteTable } from "@/common";
import type {
  CollectDataRecord,
  ComparativeForewarningRecord,
  DeviceRef,
  ReferenceDeviceRecord,
  RelatedUserRecord,
  ValueThresholdRecord,
  WarnRuleRecord,
  WarnTemplateRecord,
  WarnThresholdRecord,
} from "@/records";
import type { Moment } from "./log/moment/moment";
import type { WarnType } from "./rule";

/** A rule's day window, in epoch seconds. */
type DayWindow = { startTime?: number; endTime?: number };
type ThresholdKind =
  | { warnType: 1; callback: (threshold: WarnThresholdRecord) => void }
  | { warnType?: 2 | 3; callback: (threshold: ValueThresholdRecord) => void };

/** With `data` a stored rule is altered; without, a new one is made. */
type DeviceRuleKind =
  | { warnType: 1; template?: WarnTemplateRecord | null; data?: WarnRuleRecord & { warnType?: WarnType } }
  | { warnType: 2 | 3; data?: ComparativeForewarningRecord & { warnType?: WarnType } };

interface Params {
  AddLandForewarning: {
    mode: "add" | "alter";
    landID: string;
    landName: string;
    farmID: string;
    template?: WarnTemplateRecord;
    warnInfo?: WarnRuleRecord;
    callback?: () => void;
  };
  LandForewarnAudienceSelector: {
    farmID: string;
    initAudience?: Pick<RelatedUserRecord, "user_id">[];
    callback?: (staff: RelatedUserRecord[]) => void;
  };
  ForewarningPushList: { land_id: string; mode?: 0 | 1 };
  WarnTemplateSelector: { farmID: string; callback: (template?: WarnTemplateRecord) => void };
  ThresholdType: ThresholdKind &
    DayWindow &
    Partial<DeviceRef> & {
      threshold_type_list?: number[];
      latestCollectData?: CollectDataRecord;
      fromPage?: RouteName;
    };
  InstantWarnThresholdForm: {
    collectTypeList?: number[];
    initFormData?: WarnThresholdRecord;
    latestCollectData?: CollectDataRecord;
    fromPage?: RouteName;
    callback: (threshold: WarnThresholdRecord) => void;
  };
  WarningValSetting: Partial<ValueThresholdRecord & DeviceRef> &
    DayWindow & { form_type?: 1 | 2 | 3; fromPage?: RouteName; callback: (threshold: ValueThresholdRecord) => void };
  ReferenceDevice: DeviceRef & {
    type_represent: number;
    selIds?: string[];
    callback: (devices: ReferenceDeviceRecord[]) => void;
  };
  DeviceForewarningList: DeviceRef;
  DeviceWarnAudienceSelector: { deviceID: string; deviceType?: number };
  AddDeviceForewarning: DeviceRef & DeviceRuleKind;
  DeviceForewarningLog: DeviceRef & {
    initWarnId?: number | string;
    warnInfoList?: Pick<WarnRuleRecord, "id" | "name">[];
    callback?: () => void;
  };
  DateSelectModal: { defaultDate?: Moment; callback?: (choice: Moment) => void };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const warningRoutes: RouteTable<Params> = {
  AddLandForewarning: { id: "each", load: () => import("./land/AddLandForewarning") },
  LandForewarnAudienceSelector: { id: "each", load: () => import("./land/LandForewarnAudienceSelector") },
  ForewarningPushList: { id: (p) => p.land_id, load: () => import("./land/ForewarningPushList") },
  WarnTemplateSelector: { kind: "overlay", id: "each", load: () => import("./land/WarnTemplateSelector") },
  ThresholdType: { kind: "overlay", id: "each", load: () => import("./threshold/ThresholdType") },
  InstantWarnThresholdForm: { kind: "overlay", id: "each", load: () => import("./threshold/InstantWarnThresholdForm") },
  WarningValSetting: { id: "each", load: () => import("./value/WarningValSetting") },
  ReferenceDevice: { id: "each", load: () => import("./value/ReferenceDevice") },
  DeviceForewarningList: { id: (p) => p.device_id, load: () => import("./device/DeviceForewarningList") },
  DeviceWarnAudienceSelector: { id: (p) => p.deviceID, load: () => import("./device/DeviceWarnAudienceSelector") },
  AddDeviceForewarning: { id: "each", load: () => import("./device/AddDeviceForewarning") },
  DeviceForewarningLog: { id: "each", load: () => import("./log/DeviceForewarningLog") },
  DateSelectModal: { kind: "overlay", id: "each", load: () => import("./log/moment/DateSelectModal") },
};
