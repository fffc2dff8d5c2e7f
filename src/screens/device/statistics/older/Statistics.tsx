import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigate, space, useDictionaries, useFilter, useLoad, useParams } from "@/common";
import { FilterBarItem, Page, SegmentedControl, ShadowBox, TabBar, Text } from "@/components";
import { CourseChart } from "../CourseChart";
import { FigureBoard } from "../FigureBoard";
import { CHART_PADDING } from "../LoadedChart";
import { namesOf } from "../names";
import { boardOf } from "./board";
import { periodOf, UNITS, type Unit } from "./periods";
import { loadSummaries } from "./summaries";

/** With more tabs the bar scrolls. */
const TABS_IN_SIGHT = 5;

/** The calendar answers with a day's midnight in UTC, which west of Greenwich is still the day before. */
function dayAt(timestamp: number) {
  const midnight = new Date(timestamp);
  return new Date(midnight.getUTCFullYear(), midnight.getUTCMonth(), midnight.getUTCDate());
}

export function Statistics() {
  const { deviceInfo } = useParams("Statistics");
  useDictionaries();
  const filter = useFilter<{ unit: Unit; day: Date }>({ unit: "日", day: new Date() });
  const { unit, day } = filter.value;
  const period = periodOf(unit, day);
  const load = useLoad(() => loadSummaries(deviceInfo, period), { query: filter, live: false });
  const [chosenTab, setChosenTab] = useState(0);
  const summaries = load.data ?? [];
  const tabIndex = chosenTab < summaries.length ? chosenTab : 0;
  const summary = summaries[tabIndex];
  const names = summary && namesOf(summary.type);
  const figures = summary ? boardOf(summary) : [];

  const chooseUnit = (index: number) => UNITS[index] !== unit && filter.choose({ unit: UNITS[index] });
  const goCalendarPicker = () =>
    navigate("Calendar", { data: { callback: (timestamp) => filter.choose({ day: dayAt(timestamp) }) } });

  const tabs = summary && (
    <TabBar
      scrollable={summaries.length > TABS_IN_SIGHT}
      tabs={summaries.map(({ type }) => namesOf(type).name)}
      initTabIndex={tabIndex}
      onChange={setChosenTab}
    />
  );

  return (
    <Page
      title={unit === "日" ? <FilterBarItem title={period.label} onPress={goCalendarPicker} /> : period.label}
      scroll
    >
      <View style={styles.content}>
        <SegmentedControl values={UNITS} index={UNITS.indexOf(unit)} onChange={chooseUnit} />
        <ShadowBox style={styles.card}>
          <CourseChart load={load} course={summary?.course} gaps />
          <View style={styles.strip}>
            <Text tone="textSub">{period.label}</Text>
            <Text bold>{names?.title}</Text>
          </View>
          <Text size="caption" tone="textSub" center>
            {deviceInfo.device_name}
          </Text>
        </ShadowBox>
        {figures.length > 0 ? (
          <FigureBoard figures={figures} />
        ) : (
          <ShadowBox style={styles.noFigures}>
            <Text tone="textSub" center>{`${unit}${names?.name ?? ""}情况`}</Text>
          </ShadowBox>
        )}
      </View>
      {tabs}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.l, paddingVertical: space.s, gap: space.m },
  card: { padding: CHART_PADDING, gap: space.s },
  strip: { flexDirection: "row", justifyContent: "space-between", gap: space.m },
  noFigures: { paddingVertical: space.xxl },
});
