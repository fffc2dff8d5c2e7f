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

const controlTexts = (threshold: SensorConfigRecord["threshold_config"], times: SensorTimeRecord[]) => [
  thresholdText(threshold ?? {}),
  ...times.flatMap(timeTexts),
];

/** How a node's function is set up, in one line. */
export function sensorSummary({ sensor_type, time_config, threshold_config }: SensorConfigRecord): string {
  if (sensor_type === COLLECTION_SENSOR) {
    const interval = time_config?.[0]?.interval_time;
    return interval === 0 ? "联动模式" : minutes("采集间隔", interval) || UNSET;
  }
  if (sensor_type !== CONTROL_SENSOR) return "";
  return controlTexts(threshold_config, rowsOf(time_config)).filter(Boolean).join("    ") || UNSET;
}

/** Only a period has an end, whatever else a timer has stored. */
const withoutIdleEnd = (time: SensorTimeRecord) => (isEmpty(time.interval_time) ? { ...time, end_hour: null } : time);

/** How a function is set up, a line for each setting and for each field of its form. */
export function describeSensorConfig(config: SensorConfigRecord): string {
  const { sensor_type, time_config, threshold_config, form_design_list } = config;
  const times = rowsOf(time_config);
  const lines = [
    sensor_type === COLLECTION_SENSOR && minutes("采集间隔", times[0]?.interval_time),
    ...(sensor_type === CONTROL_SENSOR ? controlTexts(threshold_config, times.map(withoutIdleEnd)) : []),
    ...rowsOf(form_design_list).map(({ name, value, unit }) => [name, value, unit].join("")),
  ];
  return lines.filter(Boolean).join("\n") || UNSET;
}
