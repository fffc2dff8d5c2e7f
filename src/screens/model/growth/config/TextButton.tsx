import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { space } from "@/common";
import { Picture, Press, Text } from "@/components";

interface TextButtonProps {
  title: string;
  /** For screen readers, where the title does not say enough. */
  label?: string;
  icon?: PictureKey;
  onPress: () => unknown;
}

/** A green word at the end of a heading. */
export function TextButton({ title, label = title, icon, onPress }: TextButtonProps) {
  return (
    <Press label={label} guard={300} onPress={() => onPress()} style={styles.button}>
      {icon && <Picture name={icon} size={18} />}
      <Text tone="textActive">{title}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: space.xs },
});
