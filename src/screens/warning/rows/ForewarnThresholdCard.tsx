import { StyleSheet, View } from "react-native";
import { Constants, getDataTypeName, rowsOf, space, Utils, useColors, useDictionaries, windowWidth } from "@/common";
import { DataTypeIcon, Line, ShadowBox, Text } from "@/components";
import { Drawing } from "@/components/chart";
import type { AlarmIntervalRecord, CollectDataRecord, MonthRangeRecord, WarnThresholdRecord } from "@/records";
import { BAR_HEIGHT, rangeBarShapes } from "./rangeBar";

/** The window without the margins of the page and of the card. */
const BAR_WIDTH = windowWidth - 4 * space.l;

const monthsText = ({ start_month, end_month }: MonthRangeRecord) =>
  start_month === end_month ? `${start_month}月` : `${start_month}月~${end_month}月`;

interface CardProps {
  threshold: WarnThresholdRecord;
  /** A device's latest values are marked on the bars. */
  latest?: CollectDataRecord;
}

/** One threshold: the alarm interval of each data type on its scale, the symptom and the months. */
export function ForewarnThresholdCard({ threshold, latest }: CardProps) {
  const months = rowsOf(threshold.time_setting_list).map(monthsText).join("、 ") || "永久";
  return (
    <ShadowBox style={styles.card}>
      {rowsOf(threshold.data_type_defined_list).map((entry) => (
        <RangeBar key={entry.data_type} entry={entry} mark={latest?.[entry.data_type]} />
      ))}
      <Line />
      <Text numberOfLines={2}>{threshold.symptom}</Text>
      <Text size="caption" tone="textSub">{`有效时间：${months}`}</Text>
    </ShadowBox>
  );
}

function RangeBar({ entry, mark }: { entry: AlarmIntervalRecord; mark: unknown }) {
  useDictionaries();
  const colors = useColors();
  const { data_type, name, set_min_range: low, set_max_range: high } = entry;
  const known = Utils.getDataTypeInfo(data_type);
  const unit = entry.unit ?? "";
  const min = entry.min_range || (known.min_range ?? 0);
  const max = entry.max_range || (known.max_range ?? 100);
  const shapes = rangeBarShapes(
    { width: BAR_WIDTH, min, max, low, high, unit, mark },
    {
      line: colors.track,
      active: Constants.MONITOR_DATA_COLOR[data_type] ?? "#92C41D",
      ground: colors.card,
      scaleText: colors.textGrey,
      valueText: colors.textMain,
    },
  );
  const spoken = `${low ?? ""}${unit} ~ ${high ?? ""}${unit}`;

  return (
    <View>
      <View style={styles.heading}>
        <DataTypeIcon type={data_type} size={24} />
        <Text bold>{name || getDataTypeName(data_type)}</Text>
      </View>
      <Drawing shapes={shapes} width={BAR_WIDTH} height={BAR_HEIGHT} label={spoken} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s },
  heading: { flexDirection: "row", alignItems: "center", gap: space.s },
});
