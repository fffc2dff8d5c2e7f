import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { space, touch } from "@/common/layout";

/** A row that spreads its `FilterChoice`s, and `FilterBarItem`s that open something else, evenly. */
export function FilterBar({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.bar, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    minHeight: touch(50),
    flexDirection: "row",
    justifyContent: "space-around",
    gap: space.m,
    paddingHorizontal: space.l,
  },
});
