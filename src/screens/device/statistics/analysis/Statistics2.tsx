import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  dayText,
  rem,
  showActionSheet,
  showDatePicker,
  space,
  TOUCH,
  useDictionaries,
  useFilter,
  useLoad,
  useParams,
} from "@/common";
import { Page, ShadowBox, TabBar, Text } from "@/components";
import type { CollectTarget } from "@/records";
import { CourseChart } from "../CourseChart";
import { dateOf, monthAndDay } from "../dayTexts";
import { FigureBoard } from "../FigureBoard";
import { CHART_PADDING } from "../LoadedChart";
import { namesOf } from "../names";
import { boxesOf } from "./boxes";
import { PeriodButton } from "./PeriodButton";
import { loadTopics, ONE_DAY, PERIODS } from "./topics";

const NO_TARGET: CollectTarget = { device_type: 0 };

export function Statistics2() {
  const { deviceInfo = NO_TARGET } = useParams("Statistics2");
  useDictionaries();
  const filter = useFilter({ period: ONE_DAY, day: new Date() });
  const { period, day } = filter.value;
  const load = useLoad(() => loadTopics(deviceInfo, period, day), {
    query: filter,
    live: false,
    enabled: deviceInfo !== NO_TARGET,
  });
  const [activeType, setActiveType] = useState<number>();
  const topics = load.data ?? [];
  const topic = topics.find(({ type }) => type === activeType) ?? topics[0];
  const boxes = boxesOf(topic);

  const pickDay = () =>
    showDatePicker({ type: "single", initDay: dayText(day) }, (picked) =>
      filter.choose({ period: ONE_DAY, day: dateOf(picked) }),
    );
  const choosePeriod = () =>
    showActionSheet(PERIODS, { title: "取消" }, (_, chosen) =>
      chosen.daysBack ? filter.choose({ period: chosen }) : pickDay(),
    );

  return (
    <Page title="统计分析" scroll>
      <View style={styles.tabs}>
        {topic && (
          <TabBar
            scrollable
            tabs={topics.map(({ type }) => namesOf(type).name)}
            initTabIndex={topics.indexOf(topic)}
            onChange={(index) => setActiveType(topics[index]?.type)}
          />
        )}
      </View>
      <View style={styles.content}>
        {boxes.length > 0 && <FigureBoard figures={boxes} />}
        <View>
          <PeriodButton title={period.daysBack ? period.title : monthAndDay(day)} onPress={choosePeriod} />
          <ShadowBox style={styles.card}>
            <Text size="caption" tone="textSub" style={styles.unit}>
              {/* The ring's shares have none. */}
              {topic && !("slices" in topic.course) && namesOf(topic.type).unit}
            </Text>
            <CourseChart load={load} course={topic?.course} />
          </ShadowBox>
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { minHeight: TOUCH, marginVertical: space.s },
  content: { paddingHorizontal: space.l, gap: space.m },
  // The period's pill sits on its upper edge.
  card: { marginTop: -TOUCH / 2, padding: CHART_PADDING },
  unit: { minHeight: rem(20) },
});
