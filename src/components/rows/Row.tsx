import { isValidElement, type ReactElement, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { copy } from "@/common/copy";
import { space } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

interface RowProps {
  title: string;
  value?: string | number | ReactElement | null;
  preIcon?: PictureKey;
  nextIcon?: PictureKey;
  /** Takes the place of unfolding. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A line of information. A tap unfolds a long value, a long press copies it. */
export function Row({ title, value, preIcon, nextIcon, onPress, style }: RowProps) {
  const [unfolded, setUnfolded] = useState(false);
  const text = isValidElement(value) ? "" : String(value ?? "");

  return (
    <Press
      label={`${title} ${text}`.trim()}
      activeOpacity={onPress ? undefined : 1}
      onPress={() => (onPress ? onPress() : setUnfolded(!unfolded))}
      onLongPress={text ? () => copy(text) : undefined}
      style={[styles.row, style]}
    >
      {preIcon && <Picture name={preIcon} size={20} />}
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.right}>
        {isValidElement(value) ? (
          value
        ) : (
          <Text tone="textSub" numberOfLines={unfolded ? undefined : 1} style={styles.value}>
            {text}
          </Text>
        )}
      </View>
      {nextIcon && <Picture name={nextIcon} size={20} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s, paddingVertical: space.l },
  title: { maxWidth: "50%" },
  right: { flex: 1, alignItems: "flex-end" },
  value: { maxWidth: "100%", textAlign: "right" },
});
