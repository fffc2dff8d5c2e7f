import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { space, Utils } from "@/common";
import { Block, Range, Text } from "@/components";
import type { AlarmIntervalRecord } from "@/records";
import { getFitStep } from "./thresholdForm";

interface ThresholdItemProps {
  start: AlarmIntervalRecord;
  latest?: number | string | null;
  onChange: (entry: AlarmIntervalRecord) => void;
}

/** The alarm interval of one data type on a slider. */
export function ThresholdItem({ start, latest, onChange }: ThresholdItemProps) {
  const [interval, setInterval] = useState([start.set_min_range, start.set_max_range] as const);
  const [low, high] = interval;
  const name = start.name || Utils.getDataTypeName(start.data_type);
  const unit = start.unit ?? "";

  const move = (moved: typeof interval) => {
    setInterval(moved);
    onChange({ ...start, set_min_range: moved[0], set_max_range: moved[1] });
  };

  return (
    <Block title={`${name}(${latest ?? ""}${unit})`}>
      <View style={styles.reading}>
        <Text tone="textSub">报警区间:</Text>
        <Text size="lead" bold>{`${low}${unit} ~ ${high}${unit}`}</Text>
      </View>
      <Range
        label={name}
        min={start.min_range ?? 0}
        max={start.max_range ?? 100}
        step={getFitStep(start)}
        values={interval}
        onChange={move}
        style={styles.slider}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  reading: { flexDirection: "row", alignItems: "center", gap: space.s, padding: space.l, paddingBottom: 0 },
  slider: { margin: space.xs },
});
