import { type ReactElement, useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Constants, chooseOne, hasSensors, safePaddingBottom, space } from "@/common";
import { EmptyTip, FilterBarItem, FilterChoice, LoadState, Page } from "@/components";
import type { SensorTarget } from "@/records";
import { FilterHead } from "../../FilterHead";
import type { ScrollLock } from "./ChartCard";
import type { Charts } from "./useCharts";

interface ChartsPageProps<Card> {
  title: string | undefined;
  /** The way to the device's pictures, shown where it may have any. */
  pictures: ReactElement;
  charts: Charts<Card>;
  periods: readonly { title: string; value: number }[];
  /** How the wheel lists a sensor, if not as the filter names it. */
  listedAs?: (sensor: SensorTarget) => string;
  renderCard: (card: Card, onScrollLock: ScrollLock) => ReactElement;
}

const nameOf = ({ config_name, sensor_name }: SensorTarget) => config_name || sensor_name || "传感器";

const NO_CHARTS = (
  <EmptyTip icon="ChartNoData2" mainTip="无详细数据" subTip="此图表暂时无详细数据，请对图表中的数据项进行调整" />
);

/** A card for each data type, under the choice of sensor and period. */
export function ChartsPage<Card extends { type: number }>(props: ChartsPageProps<Card>) {
  const { title, pictures, charts, periods, listedAs = nameOf, renderCard } = props;
  const { sensor, sensors, cards, target } = charts;
  const [locked, setLocked] = useState(false);
  // The choice of a sensor stands first, and would push that of a period away from under the finger.
  const sensorAwaited = hasSensors(target.device_type) && !sensor && charts.load.loading;
  const hasPictures = !hasSensors(target.device_type) && target.device_type !== Constants.KV2;

  return (
    <Page title={title} right={hasPictures && pictures}>
      <FilterHead>
        {sensor && (
          <FilterBarItem
            title={nameOf(sensor)}
            onPress={() => chooseOne(sensors, listedAs, sensor, charts.chooseSensor)}
          />
        )}
        {!sensorAwaited && <FilterChoice options={periods} value={charts.period} onChoose={charts.choosePeriod} />}
      </FilterHead>
      <LoadState load={charts.load} isEmpty={cards.length === 0} empty={NO_CHARTS}>
        {/* A card may hold a month of minutes: the first two are rendered at once, the next ones singly. */}
        <FlatList
          data={cards}
          keyExtractor={({ type }) => String(type)}
          renderItem={({ item }) => renderCard(item, setLocked)}
          scrollEnabled={!locked}
          initialNumToRender={2}
          maxToRenderPerBatch={1}
          windowSize={3}
          contentContainerStyle={styles.cards}
        />
      </LoadState>
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: space.l, paddingBottom: space.l + safePaddingBottom },
});
