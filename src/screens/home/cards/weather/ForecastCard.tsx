import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { chooseOne, rem, rowsOf, space, useColors } from "@/common";
import { Text } from "@/components";
import { Chart } from "@/components/chart";
import type { WeatherReportRecord } from "@/records";
import { CARD_PADDING, CardBody, CHART_WIDTH } from "../CardBody";
import type { CardProps } from "../card";
import { HomeCardFrame } from "../HomeCardFrame";
import { useCardLoad } from "../loading/useCardLoad";
import { type ForecastSeries, seriesOf } from "./forecastSeries";
import { SeriesSelectButton } from "./SeriesSelectButton";

/** What tells the daily forecast from the hourly one. */
export interface Forecast<Item> {
  title: string;
  endpoint: "getFarmDailyWeather" | "getFarmHourlyWeather";
  itemsOf(report: WeatherReportRecord): Item[] | null | undefined;
  /** What stands under an item on the lower axis. */
  labelOf(item: Item): string;
  /** In the order of the wheel. */
  choices: readonly ForecastSeries<Item>[];
  firstChoice: ForecastSeries<Item>;
  openDetail(items: Item[], tapped: Item): void;
}

const HEAD_HEIGHT = 36;
const CHART_HEIGHT = 184;

/** A forecast for the farm, one series at a time. */
export function ForecastCard<Item>({ card, forecast }: { card: CardProps; forecast: Forecast<Item> }) {
  const color = useColors();
  const [choice, setChoice] = useState(forecast.firstChoice);
  const report = useCardLoad(card, (get) => get(forecast.endpoint, { path: [card.farmID] }));
  const { data, loading, error } = report;
  const items = useMemo(() => rowsOf(data && !error ? forecast.itemsOf(data) : []), [data, error, forecast]);
  const isEmpty = items.length === 0;

  const spec = useMemo(
    () => ({
      title: forecast.title,
      x: { at: items.map(forecast.labelOf) },
      series: [seriesOf(items, choice, color)],
    }),
    [forecast, items, choice, color],
  );
  const place = data?.basic?.location || data?.basic?.parent_city || data?.basic?.admin_area;

  const choose = () => chooseOne(forecast.choices, ({ text }) => text, null, setChoice);
  const openDetail = (index: number) => {
    const tapped = items[index];
    if (tapped) forecast.openDetail(items, tapped);
  };

  return (
    <HomeCardFrame
      title={forecast.title}
      accessory={!loading && !isEmpty && <SeriesSelectButton title={choice.text} onPress={choose} />}
      contentContainerStyle={styles.body}
    >
      <CardBody load={report} isEmpty={isEmpty} coverHeight={HEAD_HEIGHT + CHART_HEIGHT}>
        {!isEmpty && (
          <>
            <View style={styles.head}>
              <Text size="caption" tone="textSub">
                {choice.unit}
              </Text>
              <Text size="caption" tone="textSub" numberOfLines={1}>
                {place}
              </Text>
            </View>
            <Chart spec={spec} width={CHART_WIDTH} height={rem(CHART_HEIGHT)} onTap={openDetail} />
          </>
        )}
      </CardBody>
    </HomeCardFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: CARD_PADDING, paddingVertical: space.xs },
  head: { height: rem(HEAD_HEIGHT), flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
