import { useMemo, useState } from "react";
import { StyleSheet } from "react-native";
import { clamp, hasSensors, navigate, rem, silently, Utils, useDictionaries } from "@/common";
import { Pager, Press } from "@/components";
import { Chart } from "@/components/chart";
import { CARD_PADDING, CardBody, CHART_WIDTH } from "../CardBody";
import { HomeCardFrame } from "../HomeCardFrame";
import { useCardLoad } from "../loading/useCardLoad";
import type { DeviceCardProps } from "./chartDevice";
import { DeviceHeading, useBrief } from "./DeviceHeading";
import { chartOf, loadStatistics, type StatChartSeries } from "./statistics";

const CHART_HEIGHT = 183;
const DOTS_HEIGHT = 28;

function titleOf({ type }: StatChartSeries): string {
  const { name, unit } = Utils.getDataTypeInfo(type);
  return unit ? `${name}(${unit})` : name;
}

/** A device's days over a week, a month or a year: one page for each data type of each sensor. */
export function DeviceStatData(card: DeviceCardProps) {
  const { chartConfig } = card;
  const brief = useBrief(card);
  useDictionaries();
  const onFailure = hasSensors(chartConfig.device_type) ? { onError: silently } : undefined;
  const statistics = useCardLoad(card, (get) => loadStatistics(get, chartConfig), onFailure);
  const [turnedTo, setTurnedTo] = useState(0);
  const pages = (!statistics.error && statistics.data) || [];
  const current = clamp(turnedTo, 0, pages.length - 1);
  const shown = pages[current];
  if (shown && turnedTo !== current) setTurnedTo(current);

  const openDetail = () => navigate("DeviceStatChartDetail", { chartConfig });

  return (
    <HomeCardFrame title="设备统计数据">
      <DeviceHeading card={card} brief={brief} note={shown ? titleOf(shown) : ""} sideNote={shown?.subDeviceName} />
      <CardBody load={statistics} isEmpty={!shown} coverHeight={CHART_HEIGHT + DOTS_HEIGHT}>
        <Pager page={current} onPage={setTurnedTo} style={styles.pager}>
          {pages.map((page, index) => (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: two sensors may have the same name and data type
              key={index}
              label={`查看${titleOf(page)}的统计详情`}
              readsTexts={index === current}
              activeOpacity={1}
              onPress={openDetail}
              style={styles.page}
            >
              {/* A drag reaches no further than the next page. */}
              {Math.abs(index - current) <= 1 && (
                <StatChart page={page} title={titleOf(page)} period={chartConfig.period} />
              )}
            </Press>
          ))}
        </Pager>
      </CardBody>
    </HomeCardFrame>
  );
}

function StatChart({ page, title, period }: { page: StatChartSeries; title: string; period?: number }) {
  const spec = useMemo(() => chartOf(page, title, period), [page, title, period]);
  return <Chart spec={spec} width={CHART_WIDTH} height={rem(CHART_HEIGHT)} />;
}

const styles = StyleSheet.create({
  pager: { minHeight: rem(CHART_HEIGHT + DOTS_HEIGHT) },
  page: { height: rem(CHART_HEIGHT), paddingHorizontal: CARD_PADDING },
});
