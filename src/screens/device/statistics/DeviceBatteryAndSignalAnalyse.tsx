import { useMemo } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { dayText, reportsPercent, rowsOf, showDatePicker, space, useFilter, useLoad, useParams } from "@/common";
import { FilterBarItem, Page, ShadowBox, Text } from "@/components";
import { type PlotSpec, toColumns } from "@/components/chart";
import type { BatteryLogRecord } from "@/records";
import { FilterHead } from "../FilterHead";
import { sampleSeries } from "./curves";
import { dateOf } from "./dayTexts";
import { CHART_PADDING, LoadedChart } from "./LoadedChart";
import { fetchBatteryLog } from "./requests";

const NAMES = { battery_level: "电量", photovoltaic_voltage: "电压" };

function chartOf(rows: BatteryLogRecord[] | undefined, field: keyof typeof NAMES): PlotSpec | undefined {
  const points = rowsOf(rows)
    .filter(({ collect_time }) => collect_time > 0)
    .map((row) => ({ date: row.collect_time * 1000, value: row[field], type: NAMES[field] }));
  if (points.length === 0) return undefined;
  const { at, columns } = toColumns(points);
  const x = { at, format: "{m}-{d} {h}:{i}", labels: 2 };
  return { title: NAMES[field], x, y: { min: 0 }, series: columns.map(sampleSeries), tip: {} };
}

export function DeviceBatteryAndSignalAnalyse() {
  const { device, dataType, title, unit } = useParams("DeviceBatteryAndSignalAnalyse");
  const range = useFilter({ first: new Date(), last: new Date() });
  const log = useLoad(() => fetchBatteryLog(device, range.value.first, range.value.last), {
    query: range,
    live: false,
  });
  const spec = useMemo(() => chartOf(log.data?.data_list, dataType), [log.data, dataType]);

  const [start, end] = [dayText(range.value.first), dayText(range.value.last)];
  const chooseRange = () =>
    showDatePicker({ type: "range", start, end }, (first, last) =>
      range.choose({ first: dateOf(first), last: dateOf(last) }),
    );
  const isPercent = dataType === "battery_level" && reportsPercent(device.device_type);

  return (
    <Page title={title || "图表"}>
      <FilterHead>
        <FilterBarItem title={start === end ? start : `${start} 至 ${end}`} onPress={chooseRange} />
      </FilterHead>
      <ScrollView>
        <ShadowBox style={styles.card}>
          <Text size="caption" tone="textSub">
            {isPercent ? "%" : unit}
          </Text>
          <LoadedChart load={log} spec={spec} height={292} />
        </ShadowBox>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ card: { margin: space.l, padding: CHART_PADDING } });
