import type { Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { EDIT_BAR_HEIGHT } from "./EditBar";
import { GRID_LAYOUT } from "./grid";

/** Scrolls cells in rows of three, and leaves room for the bar of edit mode under the last. */
export function CellGrid(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.cells} {...props} />
  );
}

const styles = StyleSheet.create({
  cells: { ...GRID_LAYOUT, flexGrow: 1, alignContent: "flex-start", paddingBottom: EDIT_BAR_HEIGHT },
});
