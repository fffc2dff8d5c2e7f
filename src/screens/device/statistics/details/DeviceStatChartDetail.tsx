import { Collected, hasSensors, lastDays, navigate, silently, statisticsByType, useLoad, useParams } from "@/common";
import { NavButton } from "@/components";
import type { CollectTarget } from "@/records";
import { ChartsPage } from "./ChartsPage";
import { DeviceHistoryData } from "./DeviceHistoryData";
import { useCharts } from "./useCharts";

const PERIODS = [
  { title: "近一周", value: 0, daysBack: 7 },
  { title: "近一月", value: 1, daysBack: 30 },
  { title: "近一年", value: 2, daysBack: 365 },
];

async function loadDays(target: CollectTarget, period: number) {
  const answer = await Collected.statistics(target, "daily", lastDays(PERIODS[period]?.daysBack ?? 7, "-"));
  return { ...answer, data: statisticsByType(answer.data) };
}

export function DeviceStatChartDetail() {
  const { chartConfig } = useParams("DeviceStatChartDetail");
  const { device_id, device_type, device_name, period } = chartConfig;
  const charts = useCharts(chartConfig, loadDays, { period, quiet: hasSensors(device_type) });
  // The charts do without state and place, so a failure goes untold.
  const brief = useLoad(() => Collected.brief(chartConfig), { onError: silently }).data;
  const toHistory = () => navigate("History", { deviceInfo: { device_name, device_type, device_id } });

  return (
    <ChartsPage
      title="设备历史数据"
      pictures={<NavButton label="图片视频" onPress={toHistory} />}
      charts={charts}
      periods={PERIODS}
      renderCard={(days, lock) => (
        <DeviceHistoryData days={days} deviceName={charts.target.device_name} brief={brief} onScrollLock={lock} />
      )}
    />
  );
}
