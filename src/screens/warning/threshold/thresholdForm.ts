import { numberOf, rowsOf, Utils } from "@/common";
import type { AlarmIntervalRecord, DataTypeRecord, MonthRangeRecord, WarnThresholdRecord } from "@/records";

type Scale = Pick<DataTypeRecord, "min_range" | "max_range">;

/** A data type with its interval, which is missing until the user has set one. */
export type IntervalChoice = Pick<AlarmIntervalRecord, "data_type"> & Partial<AlarmIntervalRecord>;

export interface ThresholdForm {
  action: string;
  symptom: string;
  data_type_defined_list: IntervalChoice[];
  time_setting_list: MonthRangeRecord[];
}

/** A slider's step: about a hundredth of the scale, as a round number. */
export function getFitStep({ min_range, max_range }: Scale): number {
  if (typeof min_range !== "number" || typeof max_range !== "number") return 1;
  const hundredth = (max_range - min_range) / 100;
  return [1000, 100, 10, 1].find((step) => hundredth >= step) ?? 0.5;
}

/** A new interval spans the whole scale, or one step where there is no scale to speak of. */
export function getInitValues(scale: Scale): [low: number, high: number] {
  const { min_range, max_range } = scale;
  const step = getFitStep(scale);
  const spans = typeof min_range === "number" && typeof max_range === "number" && max_range - min_range >= step;
  return spans ? [min_range, max_range] : [0, step];
}

/**
 * Built anew from the dictionary, and only the interval is kept. What the dictionary lacks, or hasn't brought yet,
 * stays as it is stored.
 */
export function entryOf({ set_min_range, set_max_range, ...stored }: IntervalChoice): AlarmIntervalRecord {
  const { data_type } = stored;
  const known = Utils.getDataTypeInfo(data_type);
  const described = known.name ? { data_type, ...known } : { type: data_type, name: "", unit: "", ...stored };
  const [low, high] = getInitValues(described);
  return {
    ...described,
    set_min_range: numberOf(set_min_range) ?? low,
    set_max_range: numberOf(set_max_range) ?? high,
  };
}

/** The form of a stored threshold, or else of a new one for the data types. */
export function startingForm(stored: WarnThresholdRecord | undefined, types: readonly number[] = []): ThresholdForm {
  const entries = stored ? rowsOf(stored.data_type_defined_list) : types.map((data_type) => ({ data_type }));
  return {
    action: stored?.action ?? "",
    symptom: stored?.symptom ?? "",
    data_type_defined_list: entries,
    time_setting_list: rowsOf(stored?.time_setting_list).map(({ start_month, end_month }) => ({
      start_month,
      end_month,
    })),
  };
}

export function complaintAbout({ symptom, time_setting_list }: ThresholdForm): string | undefined {
  if (time_setting_list.some((months) => months.start_month > months.end_month)) return "结束月份必须大于开始月份";
  if (!symptom) return "现象描述不能为空";
}
