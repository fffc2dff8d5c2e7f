import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { rem } from "@/common/layout";
import { Choice } from "./Choice";

interface RadioGroupProps {
  /** What a screen reader says is being chosen. */
  label: string;
  values: readonly string[];
  /** With it the group shows what its owner says; without it the group starts at the first and keeps its own. */
  index?: number;
  /** Called when the user chooses another. */
  onChange?: (index: number) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A row of radio buttons of which one is chosen. */
export function RadioGroup({ label, values, index, onChange, style }: RadioGroupProps) {
  const [own, setOwn] = useState(0);
  const chosen = index ?? own;
  const choose = (next: number) => {
    if (next === chosen) return;
    setOwn(next);
    onChange?.(next);
  };
  return (
    <View role="radiogroup" aria-label={label} style={[styles.group, style]}>
      {values.map((title, place) => (
        <Choice key={title} role="radio" title={title} checked={place === chosen} onPress={() => choose(place)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { flexDirection: "row", flexWrap: "wrap", columnGap: rem(24) } });
