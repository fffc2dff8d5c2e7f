import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Text } from "../base/Text";
import type { ListSection } from "./sections";

/** The heading of a list's section; it scrolls with the rows. */
export function SectionHeader({ title, icon, note, cards }: Omit<ListSection<unknown>, "rows"> & { cards?: boolean }) {
  return (
    <View style={[styles.heading, cards && styles.overCards]}>
      {icon && <Picture name={icon} size={12} tint="textSub" />}
      <Text role="heading" aria-level={2} size="caption" tone="textSub" style={styles.title}>
        {title}
      </Text>
      <Text size="caption" tone="textSub">
        {note}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    paddingHorizontal: space.l,
    paddingTop: space.l,
    paddingBottom: space.s,
  },
  // Cards bring their own room above.
  overCards: { paddingBottom: 0 },
  title: { flex: 1 },
});
