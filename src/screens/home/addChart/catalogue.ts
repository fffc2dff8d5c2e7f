import type { PictureKey } from "@/assets";
import { Constants } from "@/common";
import type { DeviceRecord } from "@/records";

const { CHART_TYPE, CHART_NAME_ZN } = Constants;

export interface CatalogueEntry {
  type: number;
  picture: PictureKey;
  label: string;
}

/** Most charts are offered under their own name. */
const entry = (type: number, picture: PictureKey, label = CHART_NAME_ZN[type] ?? ""): CatalogueEntry => ({
  type,
  picture,
  label,
});

export const CATALOGUE = [
  {
    title: "农事相关",
    entries: [
      entry(CHART_TYPE.TODAY_TASK, "Skeleton1"),
      entry(CHART_TYPE.PRODUCTION, "Skeleton9"),
      entry(CHART_TYPE.CROP_TYPE_STAT, "Skeleton7"),
      entry(CHART_TYPE.LAND_STAT, "Skeleton9"),
      entry(CHART_TYPE.INPUTS_STAT, "Skeleton7"),
    ],
  },
  {
    title: "天气相关",
    entries: [
      entry(CHART_TYPE.CURRENT_WEATHER, "Skeleton3"),
      entry(CHART_TYPE.HOURLY_WEATHER, "Skeleton5"),
      entry(CHART_TYPE.DAILY_WEATHER, "Skeleton6", "未来3～10日天气"),
    ],
  },
  {
    title: "设备相关",
    entries: [
      entry(CHART_TYPE.DEVICE_LATEST_DATA, "Skeleton4"),
      entry(CHART_TYPE.DEVICE_STAT_DATA, "Skeleton6"),
      entry(CHART_TYPE.DEVICE_TYPE_STAT, "Skeleton7"),
    ],
  },
  {
    title: "预警相关",
    entries: [
      entry(CHART_TYPE.LAND_WARNING_STAT, "Skeleton2", "地块预警次数统计"),
      entry(CHART_TYPE.DEVICE_WARNING_STAT, "Skeleton2", "设备预警次数统计"),
    ],
  },
  {
    title: "其他",
    entries: [
      entry(CHART_TYPE.EMPLOYEE_COUNT_STAT, "Skeleton7"),
      entry(CHART_TYPE.TRACE_VISIT_HOT_REGION, "Skeleton10"),
      entry(CHART_TYPE.TRACE_VISIT_STAT, "Skeleton8"),
      entry(CHART_TYPE.FARM_VISIT_STAT, "Skeleton6"),
      entry(CHART_TYPE.FARM_SHARE_STAT, "Skeleton8"),
    ],
  },
];

/** The periods of a statistics chart, by `period`. */
export const PERIODS = ["一周", "一月", "一年"];

/** How a chart's configuration names its device. */
export const deviceConfigOf = ({ device_id, device_type, name }: DeviceRecord) => ({
  device_id,
  device_type,
  device_name: name ?? "",
});

/** Such a chart has to be configured, and a board may hold it several times. */
export const showsOneDevice = (type: number) =>
  type === CHART_TYPE.DEVICE_LATEST_DATA || type === CHART_TYPE.DEVICE_STAT_DATA;
