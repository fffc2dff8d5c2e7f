import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/common/theme";
import { Press } from "../base/Press";
import { Drawing } from "./Drawing";
import { describeCategory, describeChart } from "./describe";
import { frameOf } from "./frame";
import { plot } from "./plot";
import type { Size } from "./shapes";
import type { ChartSpec } from "./spec";

interface ChartProps extends Size {
  /** Memoise it: every new object is a new drawing. */
  spec: ChartSpec;
  /** Makes each category's column, label included, a button. Without it, taps go to whatever lies around the chart. */
  onTap?: (index: number) => void;
}

/** Lines, areas and bars over categories, with five ticks on the value axis, in the colours of the theme. */
export function Chart({ spec, width, height, onTap }: ChartProps) {
  const color = useColors();
  const frame = useMemo(() => frameOf(spec, { width, height }), [spec, width, height]);
  const shapes = useMemo(() => plot(spec, frame, color), [spec, frame, color]);

  return (
    <View>
      <Drawing shapes={shapes} label={describeChart(spec)} width={width} height={height} />
      {onTap && (
        <View style={[styles.columns, { left: frame.left, width: frame.right - frame.left }]}>
          {spec.categories.map((_, index) => (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: a column is nothing but its place; labels may repeat
              key={index}
              label={describeCategory(spec, index)}
              dense
              onPress={() => onTap(index)}
              style={styles.column}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { position: "absolute", top: 0, bottom: 0, flexDirection: "row" },
  column: { flex: 1 },
});
