import { memo } from "react";
import { Constants } from "@/common";
import type { BoardChartRecord } from "@/records";
import { CardBody } from "./CardBody";
import type { CardProps } from "./card";
import { namesDevice } from "./device/chartDevice";
import { DeviceLatestData } from "./device/DeviceLatestData";
import { DeviceStatData } from "./device/DeviceStatData";
import { HomeCardFrame } from "./HomeCardFrame";
import { TodayTask } from "./TodayTask";
import { UnfinishedCard } from "./UnfinishedCard";
import { ForecastDaily } from "./weather/ForecastDaily";
import { ForecastHourly } from "./weather/ForecastHourly";
import { RealTimeWeather } from "./weather/RealTimeWeather";

const { CHART_TYPE, CHART_NAME_ZN } = Constants;

const FARM_CARDS = new Map<number, typeof RealTimeWeather>([
  [CHART_TYPE.TODAY_TASK, TodayTask],
  [CHART_TYPE.CURRENT_WEATHER, RealTimeWeather],
  [CHART_TYPE.HOURLY_WEATHER, ForecastHourly],
  [CHART_TYPE.DAILY_WEATHER, ForecastDaily],
]);

const DEVICE_CARDS = new Map<number, typeof DeviceLatestData>([
  [CHART_TYPE.DEVICE_LATEST_DATA, DeviceLatestData],
  [CHART_TYPE.DEVICE_STAT_DATA, DeviceStatData],
]);

const NOTHING_TO_LOAD = { loading: false, async reload() {} };

type BoardCardProps = Omit<CardProps, "chartConfig"> & { chart: BoardChartRecord };

/** The card that shows one chart of a board; nothing for a type that this version of the app does not know. */
export const BoardCard = memo(function BoardCard({ chart, ...given }: BoardCardProps) {
  const card = { ...given, chartConfig: chart.config };
  const FarmCard = FARM_CARDS.get(chart.type);
  const DeviceCard = DEVICE_CARDS.get(chart.type);
  if (FarmCard) return <FarmCard {...card} />;
  if (DeviceCard && namesDevice(card)) return <DeviceCard {...card} />;

  const title = CHART_NAME_ZN[chart.type];
  if (!title) return null;
  if (!DeviceCard) return <UnfinishedCard title={title} />;
  return (
    <HomeCardFrame title={title}>
      <CardBody load={NOTHING_TO_LOAD} coverHeight={140} />
    </HomeCardFrame>
  );
});
