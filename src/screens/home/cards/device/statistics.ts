import {
  Constants,
  collectedThrough,
  type Get,
  hasSensors,
  inHours,
  isLightDuration,
  lastDays,
  statColumns,
  statisticsByType,
  type TypeStatistics,
  Utils,
} from "@/common";
import type { PlotSpec, Series } from "@/components/chart";
import type { ResultRecord, StatisticsRecord } from "@/records";
import type { ChartDevice } from "./chartDevice";

/** One page of the statistics card: the days of one data type. */
export interface StatChartSeries extends TypeStatistics {
  /** The sensor's name, where the device has sensors. */
  subDeviceName?: string;
}

const WEEK = 0;
/** By `period`: a week, a month, a year. */
const DAYS_BACK = [7, 30, 365] as const;
const [GREEN, LIGHT_GREEN] = Constants.CHART_COLORS;

/** The pages of one answer, by ascending data type. */
export function pagesOf(statistics: StatisticsRecord | undefined, subDeviceName?: string): StatChartSeries[] {
  return statisticsByType(statistics).flatMap((page) => (page.rows.length > 0 ? { ...page, subDeviceName } : []));
}

/** The pages of a device, in the order of its sensors. A sensor that cannot be read is left out, if any other has pages. */
export async function loadStatistics(get: Get, device: ChartDevice): Promise<ResultRecord<StatChartSeries[]>> {
  const collected = collectedThrough(get);
  const span = lastDays(DAYS_BACK[device.period ?? WEEK] ?? DAYS_BACK[WEEK]);
  if (!hasSensors(device.device_type)) {
    const answer = await collected.statistics(device, "daily", span);
    return { ...answer, data: pagesOf(answer.data) };
  }

  const sensors = await collected.sensors(device);
  const answers = await Promise.all(
    (sensors.data ?? []).map(async (sensor) => {
      const answer = await collected.statistics(sensor, "daily", span);
      return { ...answer, data: answer.code === 200 ? pagesOf(answer.data, sensor.device_name) : [] };
    }),
  );
  const pages = answers.flatMap(({ data }) => data);
  const failure = pages.length === 0 && [sensors, ...answers].find(({ code }) => code !== 200);
  return failure ? { code: failure.code, msg: failure.msg } : { code: 200, data: pages };
}

function curvesOf({ type, rows }: StatChartSeries): Series[] {
  const { min, max, sum } = statColumns(rows);
  if (type === Constants.RAIN) return [{ name: "总量", color: GREEN, values: sum }];
  if (isLightDuration(type))
    return [{ name: "小时", color: LIGHT_GREEN, values: max.map((seconds) => inHours(seconds, 1)) }];
  return [
    { name: "最高", color: LIGHT_GREEN, values: max },
    { name: "最低", color: GREEN, values: min },
  ];
}

/** What a page draws. Only a week has room for a dot on every day. */
export function chartOf(page: StatChartSeries, title: string, period = WEEK): PlotSpec {
  return {
    title,
    x: { at: page.rows.map(([start]) => Utils.formatDate(new Date(start * 1000), "-").dateStr) },
    series: curvesOf(page).map((curve) => ({ ...curve, area: { opacity: 0.3 }, dots: period === WEEK })),
  };
}
