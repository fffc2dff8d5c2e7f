import { memo, useMemo } from "react";
import { Collected, Constants, navigate, useDictionaries, useParams } from "@/common";
import { NavButton, Text } from "@/components";
import type { PlotSpec } from "@/components/chart";
import type { CollectTarget } from "@/records";
import { RECENT_PERIODS, recentSpan } from "../../recentPeriods";
import { sampleSeries } from "../curves";
import { namesOf } from "../names";
import { inTimeOrder, type Samples, samplesByType } from "../samples";
import { ChartCard, type ScrollLock } from "./ChartCard";
import { ChartsPage } from "./ChartsPage";
import { useCharts } from "./useCharts";

const WITHOUT_CURVE = [Constants.WIND_DIRECTION, Constants.WIND_LEVEL_DESC];
const ONE_DAY = { format: "{h}:{i}" };
const SEVERAL_DAYS = { format: "{m}-{d}", tipFormat: "{m}-{d} {h}:{i}" };

/** A month of minutes is 3 MB, which a weak line does not bring in the usual 20 s. */
const MONTH = 2;
const MONTH_TIMEOUT = 90_000;

/** Only the columns are kept: the rows of a month weigh several times as much. */
async function loadSamples(target: CollectTarget, period: number) {
  const paging = { page_no: 0, page_size: 3_000_000 };
  const timeout = period === MONTH ? MONTH_TIMEOUT : undefined;
  const answer = await Collected.history(target, recentSpan(period), paging, timeout);
  return { ...answer, data: await samplesByType(inTimeOrder(answer.data?.data_list), WITHOUT_CURVE) };
}

export function DeviceLatestChartDetail() {
  const { chartConfig } = useParams("DeviceLatestChartDetail");
  const charts = useCharts(chartConfig, loadSamples, { heavyPeriod: MONTH });
  const { period } = charts;
  const toDeviceImageList = () => navigate("DeviceImageList", { deviceInfo: { ...chartConfig }, period });

  return (
    <ChartsPage
      title={chartConfig.device_name}
      pictures={<NavButton label="图片" onPress={toDeviceImageList} />}
      charts={charts}
      periods={RECENT_PERIODS}
      listedAs={({ sensor_name }) => sensor_name}
      renderCard={(samples, lock) => <OneDayChart samples={samples} period={period} onScrollLock={lock} />}
    />
  );
}

interface OneDayChartProps {
  samples: Samples;
  period: number;
  onScrollLock: ScrollLock;
}

const OneDayChart = memo(function OneDayChart({ samples, period, onScrollLock }: OneDayChartProps) {
  useDictionaries();
  const { name, title } = namesOf(samples.type);
  const spec = useMemo<PlotSpec>(
    () => ({
      title: name,
      x: { at: samples.at, ...(period === 0 ? ONE_DAY : SEVERAL_DAYS) },
      series: [sampleSeries({ name, values: samples.values })],
      tip: {},
    }),
    [samples, period, name],
  );

  return (
    <ChartCard spec={spec} onScrollLock={onScrollLock}>
      <Text role="heading" size="lead" bold>
        {title}
      </Text>
    </ChartCard>
  );
});
