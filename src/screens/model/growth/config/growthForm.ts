import { rowsOf, Validations } from "@/common";
import type { GrowthAnalysisRecord, NamedDeviceRef } from "@/records";

export interface StageForm {
  name: string;
  /** The days as typed. */
  duration: string;
  color: string;
}

export interface GrowthConfigForm {
  id: string;
  title: string;
  begin: string;
  /** Empty for "until today". */
  end: string;
  phase: StageForm[];
  devices: NamedDeviceRef[];
}

export const NEW_STAGE: StageForm = { name: "", duration: "", color: "" };

/** The form of a report; an empty one without. */
export const formOf = (report?: GrowthAnalysisRecord): GrowthConfigForm => ({
  id: report?.id ?? "",
  title: report?.name ?? "",
  begin: report?.start_time ?? "",
  end: report?.end_time ?? "",
  phase: rowsOf(report?.data_cycle_date_items).map(({ name, color, day_range }) => ({
    name: name ?? "",
    color: color ?? "",
    duration: String(day_range ?? ""),
  })),
  devices: rowsOf(report?.data_cycle_devices).map(({ device_id, device_type, device_name }) => ({
    device_id,
    device_type,
    device_name,
  })),
});

function complaintAboutStage({ name, duration, color }: StageForm, index: number) {
  const stage = `阶段${index + 1}`;
  if (!name.trim()) return `请设置${stage}名称`;
  if (!duration) return `请设置${stage}持续天数`;
  if (!Validations.number(duration)) return `${stage}持续天数必须为整数`;
  if (!color) return `请设置${stage}标记颜色`;
}

/** The first thing that keeps the form from being saved. */
export function complaintAbout({ title, begin, end, phase, devices }: GrowthConfigForm): string | undefined {
  if (!title.trim()) return "请设置标题";
  if (!begin) return "请设置开始时间";
  if (end && end <= begin) return "结束时间必须大于开始时间";
  return phase.map(complaintAboutStage).find(Boolean) ?? (devices.length === 0 ? "请设置采集设备" : undefined);
}

export const reportOf = ({ id, title, begin, end, phase, devices }: GrowthConfigForm): GrowthAnalysisRecord => ({
  data_cycle_date_items: phase.map(({ color, duration, name }) => ({ color, day_range: Number(duration), name })),
  data_cycle_devices: devices,
  end_time: end,
  farm_id: "",
  id,
  name: title,
  start_time: begin,
});
