import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { space, TOUCH } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

export interface ChoiceProps {
  role: "checkbox" | "radio";
  mark: PictureKey;
  title: string;
  checked: boolean;
  disabled?: boolean;
  checkboxSide?: "left" | "right";
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A mark and its title as one touch area: what check boxes and radio buttons are made of. */
export function Choice({ role, mark, title, checked, disabled, checkboxSide, onPress, style }: ChoiceProps) {
  const tone = checked ? "textActive" : "textMain";
  return (
    <Press
      role={role}
      label={title}
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, checkboxSide === "right" && styles.reversed, style]}
    >
      <Picture name={mark} size={20} tint={checked && !disabled ? "textActive" : "textTip"} />
      <Text size="lead" tone={disabled ? "textSub" : tone} style={styles.title}>
        {title}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: TOUCH, flexDirection: "row", alignItems: "center", gap: space.s },
  reversed: { flexDirection: "row-reverse", justifyContent: "space-between" },
  title: { flexShrink: 1 },
});
