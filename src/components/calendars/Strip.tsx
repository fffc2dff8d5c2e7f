import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { windowWidth } from "@/common/layout";
import { useLatest } from "@/common/useLatest";
import { Press } from "../base/Press";

const CELL_WIDTH = windowWidth / 7;

/** The offset at which a cell stands in the middle of the seven in sight. */
const centredOn = (cell: number) => ({ x: Math.max(0, (cell - 4) * CELL_WIDTH) });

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

/** Days or months side by side. It slides to the chosen one after it has appeared, and by `centre`. */
export function Strip({ ref, labels, chosen, onChoose, renderCell, cellStyle }: StripProps) {
  const scroll = useRef<ScrollView>(null);
  const latest = useLatest(chosen);
  useImperativeHandle(ref, () => ({ centre: (cell) => scroll.current?.scrollTo(centredOn(cell)) }));

  useEffect(() => {
    // Not before the screen has slid in.
    const timer = setTimeout(() => scroll.current?.scrollTo(centredOn(latest.current)), 500);
    return () => clearTimeout(timer);
  }, [latest]);

  return (
    <ScrollView ref={scroll} horizontal showsHorizontalScrollIndicator={false}>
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
