import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import type { Line } from "./lines";
import { RowSlot } from "./RowSlot";
import { SectionHeader } from "./SectionHeader";

interface ListLineProps<Row> {
  line: Line<Row>;
  columns: number;
  cards?: boolean;
  renderItem: (row: Row, index: number) => ReactNode;
}

/** One line of a `PagedList`: a heading, a row, or rows side by side. */
export function ListLine<Row>({ line, columns, cards, renderItem }: ListLineProps<Row>) {
  if (line.kind === "heading") {
    const { title, icon, note } = line.section;
    return <SectionHeader title={title} icon={icon} note={note} cards={cards} />;
  }

  const style = columns > 1 ? styles.column : cards && styles.card;
  // Keyed by the column and not by the row, or nothing would be reused.
  const slots = Array.from({ length: columns }, (_, column) => column).map((column) => {
    const placed = line.rows[column];
    if (!placed) return <View key={column} style={style} />;
    const { key, row, index } = placed;
    return <RowSlot key={column} rowKey={key} row={row} index={index} renderItem={renderItem} style={style} />;
  });
  return columns > 1 ? <View style={[styles.columns, cards && [styles.card, styles.apart]]}>{slots}</View> : slots;
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.l, paddingTop: space.m },
  columns: { flexDirection: "row" },
  apart: { gap: space.m },
  column: { flex: 1 },
});
