import type { RouteTable } from "@/common/navigation";

interface Params {
  AlertModal: object;
  ActionSheetModal: object;
  WheelSheetModal: object;
  GuideTipModal: object;
  TimePicker: object;
  WeekPicker: object;
  DatePicker: object;
  ColorPicker: object;
  UnitPicker: object;
  RegionFilterModal: object;
  ImageViewerModal: object;
  PanoramaViewerModal: object;
  SingleInputPage: object;
  Calendar: object;
  PanoramaVideoPage: object;
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const kitRoutes: RouteTable<Params> = {
  AlertModal: { kind: "overlay", id: "each" },
  ActionSheetModal: { kind: "overlay", id: "each" },
  WheelSheetModal: { kind: "overlay", id: "each" },
  GuideTipModal: { kind: "overlay", id: "each" },
  TimePicker: { kind: "overlay", id: "each" },
  WeekPicker: { kind: "overlay", id: "each" },
  DatePicker: { kind: "overlay", id: "each" },
  ColorPicker: { kind: "overlay", id: "each" },
  UnitPicker: { kind: "overlay", id: "each" },
  RegionFilterModal: { kind: "overlay", id: "each" },
  ImageViewerModal: { kind: "overlay", id: "each" },
  PanoramaViewerModal: { kind: "overlay", id: "each" },
  SingleInputPage: { id: "each" },
  Calendar: { id: "each" },
  PanoramaVideoPage: { id: "each" },
};
