import type { RouteTable } from "@/common/navigation";
import type {
  AlertButtons,
  AlertConfig,
  CalendarDay,
  ClockTime,
  DatePickerOptions,
  SheetAction,
  TimePickerOptions,
} from "@/common/overlays";
import type { RegionRecord, UnitRecord } from "@/records";

interface Params {
  AlertModal: { title: string; content?: string | null; buttons?: AlertButtons | null; config?: AlertConfig };
  ActionSheetModal: {
    items: readonly SheetAction[];
    cancelItem: SheetAction;
    callback?: (index: number, item: SheetAction) => void;
  };
  WheelSheetModal: {
    list: readonly (readonly string[])[];
    initIndex?: readonly number[] | null;
    callback?: (indexes: number[]) => void;
  };
  GuideTipModal: undefined;
  TimePicker: TimePickerOptions & { callback?: (time1: ClockTime, time2: ClockTime) => void };
  WeekPicker: {
    /** Seven flags, Monday first: 1 chosen, 0 not. */
    init?: readonly number[] | null;
    callback?: (flags: number[]) => void;
  };
  DatePicker: DatePickerOptions & { callback?: (first: CalendarDay, last: CalendarDay) => void };
  ColorPicker: { initColor?: string | null; callback?: (color: string) => void };
  UnitPicker: { opts: { unit_type: number; callback?: (unit: UnitRecord) => void } };
  RegionFilterModal:
    | { callback?: (regionID: RegionRecord["region_id"] | undefined, name: string, fullName: string) => void }
    | undefined;
  ImageViewerModal: { img?: string | readonly string[] | null; initIndex?: number };
  PanoramaViewerModal: { photo_url?: string | null };
  SingleInputPage: {
    data: {
      title: string;
      placeHolder?: string;
      oldValue?: string | null;
      maxLength?: number;
      networkRequest: (value: string) => Promise<{ code: number; msg?: string }>;
    };
  };
  Calendar: { data: { callback?: (timestamp: number) => void } };
  PanoramaVideoPage: { src?: string | null; poster?: string | null };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const kitRoutes: RouteTable<Params> = {
  AlertModal: { kind: "overlay", id: "each", load: () => import("./AlertModal") },
  ActionSheetModal: { kind: "overlay", id: "each", load: () => import("./ActionSheetModal") },
  WheelSheetModal: { kind: "overlay", id: "each", load: () => import("../pickers/WheelSheetModal") },
  GuideTipModal: { kind: "overlay", id: "one", load: () => import("../guide/GuideTipModal") },
  TimePicker: { kind: "overlay", id: "each", load: () => import("../pickers/TimePicker") },
  WeekPicker: { kind: "overlay", id: "each", load: () => import("../pickers/WeekPicker") },
  DatePicker: { kind: "overlay", id: "each", load: () => import("../pickers/DatePicker") },
  ColorPicker: { kind: "overlay", id: "each", load: () => import("../pickers/ColorPicker") },
  UnitPicker: { kind: "overlay", id: "each", load: () => import("../pickers/UnitPicker") },
  RegionFilterModal: { kind: "overlay", id: "each", load: () => import("../pickers/RegionFilterModal") },
  ImageViewerModal: { kind: "overlay", id: "each", load: () => import("../media/viewers/ImageViewerModal") },
  PanoramaViewerModal: { kind: "overlay", id: "each", load: () => import("../media/viewers/panoramas") },
  SingleInputPage: { id: "each", load: () => import("../inputs/SingleInputPage") },
  Calendar: { id: "each", load: async () => ({ Calendar: (await import("../calendars/CalendarPage")).CalendarPage }) },
  PanoramaVideoPage: { id: "each", load: () => import("../media/viewers/panoramas") },
};
