import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { windowWidth } from "@/common/layout";
import { Press } from "../base/Press";

const CELL_WIDTH = windowWidth / 7;

/** The offset at which a cell stands in the middle of the seven in sight. */
const centredOn = (cell: number) => ({ x: Math.max(0, (cell - 4) * CELL_WIDTH), y: 0 });

export interface StripHandle {
  centre(cell: number): void;
}

interface StripProps {
  ref: Ref<StripHandle>;
  /** What screen readers call each cell. Cells are counted from 1, like days and months. */
  labels: readonly string[];
  chosen: number;
  /** Not called for the chosen cell. */
  onChoose: (cell: number) => unknown;
  renderCell: (cell: number, selected: boolean) => ReactNode;
  cellStyle?: StyleProp<ViewStyle>;
}

/** Days or months side by side. It begins at the chosen one, and slides by `centre`. */
export function Strip({ ref, labels, chosen, onChoose, renderCell, cellStyle }: StripProps) {
  const scroll = useRef<ScrollView>(null);
  const [start] = useState(() => centredOn(chosen));
  useImperativeHandle(ref, () => ({ centre: (cell) => scroll.current?.scrollTo(centredOn(cell)) }));

  // Phones begin at `contentOffset`, which browsers don't know.
  useLayoutEffect(() => scroll.current?.scrollTo({ ...start, animated: false }), [start]);

  return (
    <ScrollView ref={scroll} horizontal contentOffset={start} showsHorizontalScrollIndicator={false}>
      {labels.map((label, index) => {
        const cell = index + 1;
        const selected = cell === chosen;
        return (
          <Press
            key={cell}
            label={label}
            aria-pressed={selected}
            accessibilityState={{ selected }}
            onPress={() => selected || onChoose(cell)}
            style={[styles.cell, cellStyle]}
          >
            {renderCell(cell, selected)}
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cell: { width: CELL_WIDTH, alignItems: "center" } });
