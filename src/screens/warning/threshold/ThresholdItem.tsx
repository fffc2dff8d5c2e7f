import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getDataTypeName, space, useDictionaries } from "@/common";
import { Block, Range, Text } from "@/components";
import { entryOf, getFitStep, type IntervalChoice } from "./thresholdForm";

interface ThresholdItemProps {
  start: IntervalChoice;
  latest?: number | string | null;
  onChange: (choice: IntervalChoice) => void;
}

/** The alarm interval of one data type on a slider. */
export function ThresholdItem({ start, latest, onChange }: ThresholdItemProps) {
  const [choice, setChoice] = useState(start);
  useDictionaries();
  const { set_min_range: low, set_max_range: high, ...type } = entryOf(choice);
  const name = type.name || getDataTypeName(type.data_type);
  const unit = type.unit ?? "";

  const move = ([set_min_range, set_max_range]: readonly [number, number]) => {
    const moved = { ...choice, set_min_range, set_max_range };
    setChoice(moved);
    onChange(moved);
  };

  return (
    <Block title={`${name}(${latest ?? ""}${unit})`}>
      <View style={styles.reading}>
        <Text tone="textSub">报警区间:</Text>
        <Text size="lead" bold>{`${low}${unit} ~ ${high}${unit}`}</Text>
      </View>
      <Range
        label={name}
        min={type.min_range ?? 0}
        max={type.max_range ?? 100}
        step={getFitStep(type)}
        values={[low, high]}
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
