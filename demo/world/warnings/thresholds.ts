import { DATA_TYPES } from "../dictionaries";

export interface Threshold {
  symptom: string;
  action?: string;
  data_type_defined_list: { data_type: number; set_min_range: number; set_max_range: number }[];
  time_setting_list: { start_month: number; end_month: number }[];
}

type Interval = [dataType: number, low: number, high: number];
type Months = [start: number, end: number];

function threshold(symptom: string, action: string, intervals: Interval[], months: Months[] = []): Threshold {
  return {
    action,
    symptom,
    data_type_defined_list: intervals.map(([data_type, set_min_range, set_max_range]) => ({
      data_type,
      ...DATA_TYPES.get(data_type),
      set_min_range,
      set_max_range,
    })),
    time_setting_list: months.map(([start_month, end_month]) => ({ start_month, end_month })),
  };
}

export const HEAT = threshold("高温，叶片萎蔫", "打开风口，拉上遮阳网", [[1, 35, 80]], [[5, 9]]);
/** Under glass the sun is too much in every month. */
export const GLASS_HEAT = { ...HEAT, time_setting_list: [] };
export const FROST = threshold(
  "低温，有霜冻风险",
  "关闭风口，加盖保温被",
  [[1, -40, 0]],
  [
    [1, 3],
    [12, 12],
  ],
);
export const MOULD = threshold("低温高湿，易发灰霉病", "通风排湿，摘除病叶", [
  [1, 15, 22],
  [2, 85, 100],
]);
export const GLOOM = threshold("连续弱光，容易徒长", "打开补光灯", [[4, 0, 5000]]);
/** No device of the world collects dissolved oxygen. */
export const HYPOXIA = threshold("水体缺氧", "打开增氧机", [[17, 0, 3]]);
