import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { rem, space } from "@/common";
import { Press, type PressProps, ShadowBox, Text } from "@/components";

interface PickerRowProps extends Pick<PressProps, "role" | "aria-checked" | "onPress"> {
  title: string;
  count?: number | null;
  /** What is chosen behind this row. */
  subTitle?: string;
  icon: ReactNode;
}

/** A group or a device on a card of its own. */
export function PickerRow({ title, count, subTitle, icon, ...press }: PickerRowProps) {
  const counted = typeof count === "number" ? `(${count})` : "";
  return (
    <Press label={[title + counted, subTitle].filter(Boolean).join(" ")} activeOpacity={0.8} {...press}>
      <ShadowBox style={styles.row}>
        <Text size="lead" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text tone="textSub">{counted}</Text>
        <Text tone="textActive" numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </Text>
        {icon}
      </ShadowBox>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { height: rem(52), flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  title: { flexShrink: 1 },
  subTitle: { flex: 1, textAlign: "right" },
});
