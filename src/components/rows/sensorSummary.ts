import { COLLECTION_SENSOR, CONTROL_SENSOR } from "@/common/constants/devices";
import { getDataTypeInfo } from "@/common/device/dictionaries";
import { twoDigits } from "@/common/utils/numbers";
import { isEmpty, rowsOf } from "@/common/utils/values";
import type { SensorConfigRecord, SensorThresholdRecord, SensorTimeRecord } from "@/records";

type Count = number | null | undefined;

const UNSET = "暂无配置";

const clock = (name: string, hour: Count, minute: Count) =>
  isEmpty(hour) || isEmpty(minute) ? "" : `${name}${twoDigits(Number(hour))}:${twoDigits(Number(minute))}`;

const minutes = (name: string, count: Count) => (isEmpty(count) ? "" : `${name}${count}分钟`);

function thresholdText({ represent_key = "", control, threshold_value }: SensorThresholdRecord): string {
  if (isEmpty(threshold_value)) return "";
  const { name, unit } = getDataTypeInfo(represent_key);
  return [name, control === 0 ? "大于" : "小于", threshold_value, unit].join("");
}

const timeTexts = (time: SensorTimeRecord) => [
  clock("开始时间", time.start_hour, time.start_minute),
  clock("结束时间", time.end_hour, time.end_minute),
  minutes("间隔时间", time.interval_time),
  minutes("持续时间", time.last_time),
];

/** How a node's function is set up, in one line. */
export function sensorSummary({ sensor_type, time_config, threshold_config }: SensorConfigRecord): string {
  if (sensor_type === COLLECTION_SENSOR) {
    const interval = time_config?.[0]?.interval_time;
    return interval === 0 ? "联动模式" : minutes("采集间隔", interval) || UNSET;
  }
  if (sensor_type !== CONTROL_SENSOR) return "";
  const parts = [thresholdText(threshold_config ?? {}), ...rowsOf(time_config).flatMap(timeTexts)];
  return parts.filter(Boolean).join("    ") || UNSET;
}
