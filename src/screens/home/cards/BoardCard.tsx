import { type ComponentType, memo } from "react";
import { Constants } from "@/common";
import type { BoardChartRecord } from "@/records";
import { CardBody, COUNTS_HEIGHT, latestHeight } from "./CardBody";
import type { CardProps } from "./card";
import { type DeviceCardProps, namesDevice } from "./device/chartDevice";
import { HomeCardFrame } from "./HomeCardFrame";
import { type CardScript, LazyCard } from "./LazyCard";
import { TodayTask } from "./TodayTask";
import { ForecastDaily } from "./weather/ForecastDaily";
import { ForecastHourly } from "./weather/ForecastHourly";
import { RealTimeWeather } from "./weather/RealTimeWeather";

const { CHART_TYPE, CHART_NAME_ZN } = Constants;

// Task and weather cards stand on most boards and travel with the home tab; every other card is a `LazyCard`.
const FARM_CARDS = new Map<number, ComponentType<CardProps>>([
  [CHART_TYPE.TODAY_TASK, TodayTask],
  [CHART_TYPE.CURRENT_WEATHER, RealTimeWeather],
  [CHART_TYPE.HOURLY_WEATHER, ForecastHourly],
  [CHART_TYPE.DAILY_WEATHER, ForecastDaily],
]);

const DEVICE_CARDS = new Map<number, CardScript<DeviceCardProps>>([
  [CHART_TYPE.DEVICE_LATEST_DATA, async () => (await import("./device/DeviceLatestData")).DeviceLatestData],
  [CHART_TYPE.DEVICE_STAT_DATA, async () => (await import("./device/DeviceStatData")).DeviceStatData],
]);

const farmStatCard = async () => (await import("./farm/FarmStatCard")).FarmStatCard;

/** Of each card that travels by itself, so that the board does not jump when it arrives. */
function heightOf({ type, config }: BoardChartRecord): number {
  switch (type) {
    case CHART_TYPE.PRODUCTION:
    case CHART_TYPE.LAND_STAT:
      return COUNTS_HEIGHT;
    case CHART_TYPE.DEVICE_LATEST_DATA:
      return 75 + latestHeight(config.device_type ?? 0);
    case CHART_TYPE.DEVICE_STAT_DATA:
      return 279;
    case CHART_TYPE.TRACE_VISIT_HOT_REGION:
    case CHART_TYPE.TRACE_VISIT_STAT:
    case CHART_TYPE.FARM_VISIT_STAT:
    case CHART_TYPE.FARM_SHARE_STAT:
      return 226;
    default:
      return 200;
  }
}

const NOTHING_TO_LOAD = { loading: false, async reload() {} };

type BoardCardProps = Omit<CardProps, "chartConfig"> & { chart: BoardChartRecord };

/** The card that shows one chart of a board; nothing for a type that this version of the app does not know. */
export const BoardCard = memo(function BoardCard({ chart, ...given }: BoardCardProps) {
  const card = { ...given, chartConfig: chart.config };
  const FarmCard = FARM_CARDS.get(chart.type);
  if (FarmCard) return <FarmCard {...card} />;

  const title = CHART_NAME_ZN[chart.type];
  if (!title) return null;
  const grows = chart.type === CHART_TYPE.LAND_WARNING_STAT || chart.type === CHART_TYPE.DEVICE_WARNING_STAT;
  const lazy = { title, height: heightOf(chart), grows };
  const script = DEVICE_CARDS.get(chart.type);
  if (!script) return <LazyCard {...lazy} script={farmStatCard} card={{ ...card, type: chart.type }} />;
  if (namesDevice(card)) return <LazyCard {...lazy} script={script} card={card} />;
  return (
    <HomeCardFrame title={title}>
      <CardBody load={NOTHING_TO_LOAD} coverHeight={140} />
    </HomeCardFrame>
  );
});
