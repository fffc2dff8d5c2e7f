import { useEffect, useMemo } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { safePaddingBottom, space, toast, useLoad, useParams } from "@/common";
import { EmptyTip, LoadState, ShadowBox } from "@/components";
import { Chart } from "@/components/chart";
import { useAppSelector } from "@/store";
import { CARD_CHART_WIDTH, NO_CHART_DATA } from "../../chartParts";
import { useScrollLock } from "../../useScrollLock";
import { BarnPage } from "../BarnPage";
import { fetchCurves } from "../requests";
import { barnChartOf, TEMPERATURES, WATER_LOSS } from "./barnCharts";

const NO_START = "开始时间为空";
/** Legend, units and slider included. */
const HEIGHT = 320;

/** What one layer measured during one run. */
export function BarnChart() {
  const { room_id, layer_id, layer_name, start_drying_time, stop_drying_time } = useParams("BarnChart");
  const hasStart = Boolean(start_drying_time);
  const curves = useLoad(() => fetchCurves(room_id, layer_id, start_drying_time, stop_drying_time), {
    enabled: hasStart,
    live: false,
  });
  const { scrollEnabled, onScrollLock } = useScrollLock();
  const dictionary = useAppSelector((state) => state.collectDataType);
  // biome-ignore lint/correctness/useExhaustiveDependencies: names and units are read from the dictionary
  const specs = useMemo(
    () => [TEMPERATURES, WATER_LOSS].map((kind) => barnChartOf(curves.data, kind)),
    [curves.data, dictionary],
  );
  useEffect(() => void (hasStart || toast(NO_START)), [hasStart]);

  return (
    <BarnPage title={`${layer_name ?? ""}数据统计`}>
      <ScrollView scrollEnabled={scrollEnabled} contentContainerStyle={styles.column}>
        <LoadState load={curves} icon={NO_CHART_DATA.icon} empty={hasStart ? NO_CHART_DATA.empty : "烤房尚未开始烘烤"}>
          {specs.map((spec) => (
            <ShadowBox key={spec.title} style={styles.card}>
              <Chart spec={spec} width={CARD_CHART_WIDTH} height={HEIGHT} onScrollLock={onScrollLock} />
              {spec.x.at.length === 0 && (
                <EmptyTip icon={NO_CHART_DATA.icon} subTip={NO_CHART_DATA.empty} style={styles.over} />
              )}
            </ShadowBox>
          ))}
        </LoadState>
      </ScrollView>
    </BarnPage>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.m, padding: space.l, paddingBottom: space.xxl + safePaddingBottom },
  card: { padding: space.m },
  over: { ...StyleSheet.absoluteFill, justifyContent: "center" },
});
