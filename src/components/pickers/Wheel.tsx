import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { radius, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { Text } from "../base/Text";
import { between } from "../overlays/motion";
import { useAdjustable } from "./useAdjustable";
import { ROW_HEIGHT, useWheelTurn } from "./useWheelTurn";

interface WheelProps {
  /** What a screen reader says, in Chinese. */
  label: string;
  items: readonly string[];
  index: number;
  onChange: (index: number) => void;
  /** Its share of the row's width. */
  flex?: number;
}

/** The rows in sight above the chosen one, and below it. */
const SIDE = 2 * ROW_HEIGHT;

/** One column to turn by finger, click, mouse wheel or arrow keys. It stands in a `WheelRow`. */
export function Wheel({ label, items, index: wanted, onChange, flex = 1 }: WheelProps) {
  const styles = useStyles();
  const last = Math.max(0, items.length - 1);
  const index = clamp(wanted, 0, last);
  const { position, handlers, turnBy, touchRow } = useWheelTurn(index, last, onChange);
  const adjustable = useAdjustable({ label, value: index, max: last, text: items[index], onSteps: turnBy });

  return (
    <View {...adjustable} {...handlers} style={[styles.wheel, { flex }]}>
      <Animated.View style={{ transform: [{ translateY: between(position, SIDE, SIDE - ROW_HEIGHT) }] }}>
        {items.map((item, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and a row is its place
          <View key={row} style={styles.item} onStartShouldSetResponder={() => touchRow(row)}>
            <Text size="lead" center numberOfLines={1}>
              {item}
            </Text>
          </View>
        ))}
      </Animated.View>
      <View style={styles.veils}>
        <View style={[styles.veil, styles.far]} />
        <View style={styles.veil} />
        <View style={styles.item} />
        <View style={styles.veil} />
        <View style={[styles.veil, styles.far]} />
      </View>
    </View>
  );
}

/** Wheels side by side, on one selection band. */
export function WheelRow({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.band} />
      {children}
    </View>
  );
}

const useStyles = themed((color) => ({
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: space.l, marginVertical: space.xs },
  band: { ...StyleSheet.absoluteFill, top: SIDE, bottom: SIDE, borderRadius: radius.s, backgroundColor: color.fill },
  wheel: {
    height: 2 * SIDE + ROW_HEIGHT,
    minWidth: 0,
    borderRadius: radius.s,
    overflow: "hidden",
    userSelect: "none",
    cursor: "pointer",
  },
  item: { height: ROW_HEIGHT, justifyContent: "center" },
  veils: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  veil: { height: ROW_HEIGHT, backgroundColor: color.modal, opacity: 0.45 },
  far: { opacity: 0.7 },
}));
