import { themeColor } from "./controls";

/** The kinds of chart on a home board. */
export const CHART_TYPE = {
  TODAY_TASK: 0,
  CURRENT_WEATHER: 1,
  HOURLY_WEATHER: 2,
  DAILY_WEATHER: 3,
  DEVICE_LATEST_DATA: 4,
  DEVICE_STAT_DATA: 5,
  LAND_WARNING_STAT: 6,
  DEVICE_WARNING_STAT: 7,
  PRODUCTION: 8,
  CROP_TYPE_STAT: 9,
  LAND_STAT: 10,
  INPUTS_STAT: 11,
  DEVICE_TYPE_STAT: 12,
  EMPLOYEE_COUNT_STAT: 13,
  TRACE_VISIT_HOT_REGION: 14,
  TRACE_VISIT_STAT: 15,
  FARM_VISIT_STAT: 16,
  FARM_SHARE_STAT: 17,
} as const;

export const CHART_NAME_ZN: Record<number, string> = {
  [CHART_TYPE.TODAY_TASK]: "今日任务",
  [CHART_TYPE.CURRENT_WEATHER]: "实时天气",
  [CHART_TYPE.HOURLY_WEATHER]: "逐小时天气",
  [CHART_TYPE.DAILY_WEATHER]: "3～10天天气",
  [CHART_TYPE.DEVICE_LATEST_DATA]: "设备最新数据",
  [CHART_TYPE.DEVICE_STAT_DATA]: "设备统计数据",
  [CHART_TYPE.LAND_WARNING_STAT]: "地块预警统计",
  [CHART_TYPE.DEVICE_WARNING_STAT]: "设备预警统计",
  [CHART_TYPE.PRODUCTION]: "排产投入",
  [CHART_TYPE.CROP_TYPE_STAT]: "作物分类统计",
  [CHART_TYPE.LAND_STAT]: "地块统计",
  [CHART_TYPE.INPUTS_STAT]: "投入品数量类型统计",
  [CHART_TYPE.DEVICE_TYPE_STAT]: "设备数量类型统计",
  [CHART_TYPE.EMPLOYEE_COUNT_STAT]: "员工数量统计",
  [CHART_TYPE.TRACE_VISIT_HOT_REGION]: "溯源访问热区排行",
  [CHART_TYPE.TRACE_VISIT_STAT]: "溯源浏览量",
  [CHART_TYPE.FARM_VISIT_STAT]: "农场访问次数统计",
  [CHART_TYPE.FARM_SHARE_STAT]: "农场分享次数统计",
};

/** The series colours of the home charts, in order. */
export const CHART_COLORS = [themeColor, "#6BBF59", "#CDD530", "#073B3A", "#0B6E4F", "#068E63"] as const;
