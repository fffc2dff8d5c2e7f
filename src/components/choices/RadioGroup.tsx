import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { space } from "@/common/layout";
import { RadioButton } from "./RadioButton";

interface RadioGroupProps {
  /** What a screen reader says is being chosen. */
  label: string;
  values: readonly string[];
  /** With it the group shows what its owner says; without it the group starts at `initIndex` and keeps its own. */
  index?: number;
  initIndex?: number;
  /** Called when the user chooses another. */
  onChange?: (index: number) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A row of radio buttons of which one is chosen. */
export function RadioGroup({ label, values, index, initIndex = 0, onChange, style }: RadioGroupProps) {
  const [own, setOwn] = useState(initIndex);
  const chosen = index ?? own;
  const choose = (next: number) => {
    if (next === chosen) return;
    setOwn(next);
    onChange?.(next);
  };
  return (
    <View role="radiogroup" aria-label={label} style={[styles.group, style]}>
      {values.map((title, place) => (
        <RadioButton key={title} value={title} active={place === chosen} onPress={() => choose(place)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { flexDirection: "row", flexWrap: "wrap", columnGap: space.xl } });
