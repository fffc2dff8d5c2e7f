import { useMemo, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { dayText, type Load, safePaddingBottom, space, Utils, useLoad, windowWidth } from "@/common";
import { LoadState } from "@/components";
import { Chart, type PlotSpec } from "@/components/chart";
import { useAppSelector } from "@/store";
import { NO_CHART_DATA } from "../../chartParts";
import { useScrollLock } from "../../useScrollLock";
import { DateRangeSelector, useDayRange } from "../DateRangeSelector";
import { QUANTITIES } from "../modelRows";
import { fetchLandDays, fetchModelDays, type Planting } from "../requests";
import { LAND_COLOR, MODEL_COLOR, modelChartOf } from "./modelChart";
import { SeriesTypeSelector } from "./SeriesTypeSelector";
import { useDayPhoto } from "./useDayPhoto";

const HEIGHT = 326;

/** The keys of an answer; while the next is on its way those of the last, so that the choices stay in place. */
function useKeys(answer: object | null | undefined, loading: boolean) {
  const [kept, keep] = useState(answer);
  if (!loading && kept !== answer) keep(answer);
  return Object.keys(kept ?? {});
}

/** The page "数据分析": one quantity of the model against one thing that the land's devices collected. */
export function ChartBlock({ planting }: { planting: Planting }) {
  const range = useDayRange(planting);
  const query = [planting, range];
  const model = useLoad(() => fetchModelDays(planting, range.value), { query, live: false });
  const land = useLoad(() => fetchLandDays(planting.landID, range.value), { query, live: false });
  const both: Load = {
    loading: model.loading || land.loading,
    error: model.error ?? land.error,
    reload: () => Promise.all([model.reload(), land.reload()]),
  };

  const modelKeys = useKeys(model.data?.chart_list, model.loading);
  const landKeys = useKeys(land.data, land.loading);
  const [modelIndex, setModelIndex] = useState(0);
  const [landIndex, setLandIndex] = useState(0);
  const [modelKey, landKey] = [modelKeys[modelIndex], landKeys[landIndex]];
  const dictionary = useAppSelector((state) => state.collectDataType);
  // biome-ignore lint/correctness/useExhaustiveDependencies: names and units are read from the dictionary
  const spec = useMemo(
    () => modelChartOf(model.data, modelKey, land.data, landKey),
    [model.data, modelKey, land.data, landKey, dictionary],
  );
  const { scrollEnabled, onScrollLock } = useScrollLock();

  return (
    <ScrollView
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <DateRangeSelector range={range} />
      <SeriesTypeSelector
        title="模型数据"
        labels={modelKeys.map((key) => QUANTITIES[key]?.name ?? "")}
        index={modelIndex}
        color={MODEL_COLOR}
        dashed
        onChange={setModelIndex}
      />
      <SeriesTypeSelector
        title="采集数据"
        labels={landKeys.map((key) => Utils.getDataTypeInfo(key).name)}
        index={landIndex}
        color={LAND_COLOR}
        onChange={setLandIndex}
      />
      <LoadState load={both} isEmpty={!spec} size="card" style={styles.noChart} {...NO_CHART_DATA}>
        {spec && <ModelLandChart landID={planting.landID} spec={spec} onScrollLock={onScrollLock} />}
      </LoadState>
    </ScrollView>
  );
}

interface ModelLandChartProps {
  landID: string;
  spec: PlotSpec;
  onScrollLock: (locked: boolean) => void;
}

function ModelLandChart({ landID, spec, onScrollLock }: ModelLandChartProps) {
  // The photo belongs to the day of the collected series, which is the second.
  const [[, position], onTooltip] = useState<number[]>([]);
  const moment = position === undefined ? undefined : spec.x2?.at[position];
  const { photo, openPhoto } = useDayPhoto(landID, typeof moment === "number" ? dayText(moment) : undefined);
  return (
    <Chart
      spec={spec}
      width={windowWidth - 2 * space.l}
      height={HEIGHT}
      photo={photo}
      onTooltip={onTooltip}
      onTooltipTap={openPhoto}
      onScrollLock={onScrollLock}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: space.m, padding: space.l, paddingBottom: space.l + safePaddingBottom },
  noChart: { minHeight: HEIGHT },
});
