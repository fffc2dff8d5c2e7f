import type { RouteName, RouteTable } from "@/common";
import type {
  CollectDataRecord,
  DeviceRef,
  ReferenceDeviceRecord,
  RelatedUserRecord,
  ValueThresholdRecord,
  WarnRuleRecord,
  WarnTemplateRecord,
  WarnThresholdRecord,
} from "@/records";

/** A rule's day window, in epoch seconds. */
type DayWindow = { startTime?: number; endTime?: number };
type Moment = Record<"year" | "month" | "date" | "hour" | "minute", number>;
type ThresholdKind =
  | { warnType: 1; callback: (threshold: WarnThresholdRecord) => void }
  | { warnType?: 2 | 3; callback: (threshold: ValueThresholdRecord) => void };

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
  AddDeviceForewarning: DeviceRef & { warnType: 1 | 2 | 3; template?: WarnTemplateRecord; data?: WarnRuleRecord };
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
  AddLandForewarning: { id: "each" },
  LandForewarnAudienceSelector: { id: "each" },
  ForewarningPushList: { id: (p) => p.land_id },
  WarnTemplateSelector: { kind: "overlay", id: "each" },
  ThresholdType: { kind: "overlay", id: "each" },
  InstantWarnThresholdForm: { kind: "overlay", id: "each" },
  WarningValSetting: { id: "each" },
  ReferenceDevice: { id: "each" },
  DeviceForewarningList: { id: (p) => p.device_id },
  DeviceWarnAudienceSelector: { id: (p) => p.deviceID },
  AddDeviceForewarning: { id: "each" },
  DeviceForewarningLog: { id: "each" },
  DateSelectModal: { kind: "overlay", id: "each" },
};
