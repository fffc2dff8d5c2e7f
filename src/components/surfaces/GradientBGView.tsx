import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

const DIRECTIONS = {
  right: { start: [0, 0.5], end: [1, 0.5] },
  down: { start: [0.5, 0], end: [0.5, 1] },
  downRight: { start: [0, 0], end: [1, 1] },
  downLeft: { start: [1, 0], end: [0, 1] },
} satisfies Record<string, Record<"start" | "end", [number, number]>>;

interface GradientBGViewProps {
  /** Where it starts and where it ends; translucent colours make a mask over a photo. */
  colors: readonly [string, string];
  direction?: keyof typeof DIRECTIONS;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box with a linear gradient behind its children. */
export function GradientBGView({ direction = "downRight", ...rest }: GradientBGViewProps) {
  return <LinearGradient {...DIRECTIONS[direction]} {...rest} />;
}
