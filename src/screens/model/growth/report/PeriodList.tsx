import { useEffect, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { type Load, message, rowsOf, space, Utils, useDictionaries } from "@/common";
import { LoadState, ShadowBox, Text } from "@/components";
import { type Band, Chart, type PlotSpec } from "@/components/chart";
import type { GrowthStageRecord, StatisticsRecord } from "@/records";
import { CARD_CHART_WIDTH, NO_CHART_DATA } from "../../chartParts";
import { type DailySeries, dailySeries, STATISTICS, type StatType } from "../../dailySeries";
import { colorOf, splitByGrowthStage, stageBands } from "./stages";

const HEIGHT = 183;

interface PeriodListProps {
  load: Load<StatisticsRecord>;
  dataType?: number;
  statType: StatType;
  stages?: GrowthStageRecord[] | null;
  onScrollLock: (locked: boolean) => void;
}

function chartsOf(all: DailySeries, statType: StatType, stages: GrowthStageRecord[]) {
  const chartOf = (title: string, days: DailySeries, color: string, opacity: number, bands?: Band[]): PlotSpec => ({
    title,
    x: { at: days.at, labels: 5 },
    series: [{ name: STATISTICS[statType].short, color, values: days.values, width: 1, area: { opacity } }],
    bands,
    tip: {},
  });
  const bands = all.at.length > 0 ? stageBands(all.at.length, stages) : [];
  return {
    overview: chartOf("总览", all, "#2B9A4E", 0.1, bands),
    ofStages: splitByGrowthStage(all, stages).map(({ stage, days }) =>
      chartOf(stage.name ?? "", days, colorOf(stage), 0.5),
    ),
  };
}

/** The whole period with a band for each stage, then a card for each stage with its own days. */
export function PeriodList({ load, dataType, statType, stages, onScrollLock }: PeriodListProps) {
  const { overview, ofStages } = useMemo(
    () => chartsOf(dailySeries(load.data, { dataType, statType, hourDecimals: 1 }), statType, rowsOf(stages)),
    [load.data, dataType, statType, stages],
  );
  useEffect(() => void (overview.bands || message("渲染遇到了问题~")), [overview]);
  useDictionaries();
  const { name, unit } = Utils.getDataTypeInfo(dataType ?? "");

  // One card is enough to tell of a failure.
  return [overview, ...(load.error ? [] : ofStages)].map((spec, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two stages may have one name
    <ShadowBox key={index} style={styles.card}>
      <View style={styles.head}>
        <Text bold style={styles.type}>{`${name ?? ""}${unit ?? ""}`}</Text>
        <Text role="heading" aria-level={2} bold numberOfLines={1} style={styles.title}>
          {spec.title}
        </Text>
      </View>
      <LoadState load={load} isEmpty={spec.x.at.length === 0} size="card" style={styles.noChart} {...NO_CHART_DATA}>
        <Chart spec={spec} width={CARD_CHART_WIDTH} height={HEIGHT} onScrollLock={onScrollLock} />
      </LoadState>
    </ShadowBox>
  ));
}

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.m },
  head: { flexDirection: "row", justifyContent: "space-between", gap: space.l },
  noChart: { height: HEIGHT },
  type: { flexShrink: 0 },
  title: { flexShrink: 1 },
});
