import { StyleSheet, View } from "react-native";
import { Constants, space, Utils, useColors, useDictionaries } from "@/common";
import { DataTypeIcon, ShadowBox, Text } from "@/components";
import type { ValueThresholdRecord } from "@/records";

interface ValueThresholdCardProps {
  threshold: ValueThresholdRecord;
  /** What the reference read when the threshold was set. */
  latest?: number | string | null;
}

/** The difference at which one data type raises the alarm. */
export function ValueThresholdCard({ threshold, latest }: ValueThresholdCardProps) {
  const { type_represent, type_name, check_value } = threshold;
  useDictionaries();
  const { textMain } = useColors();
  const unit = Utils.getDataTypeInfo(type_represent).unit ?? "";
  const reading = typeof latest === "number" && latest !== 0 ? latest.toFixed(1) : (latest ?? "");

  return (
    <ShadowBox style={[styles.card, { borderColor: Constants.MONITOR_DATA_COLOR[type_represent] ?? textMain }]}>
      <View style={styles.heading}>
        <DataTypeIcon type={type_represent} size={32} />
        <Text bold numberOfLines={1} style={styles.name}>
          {type_name}
        </Text>
      </View>
      <Text size="caption" tone="textSub">{`最近采集值：${reading}${unit}`}</Text>
      <Text size="caption">
        相差
        <Text size="title" bold>{`>${check_value ?? ""}${unit} `}</Text>
        时触发
      </Text>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: space.xs, padding: space.m, borderWidth: 1 },
  heading: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flex: 1 },
});
