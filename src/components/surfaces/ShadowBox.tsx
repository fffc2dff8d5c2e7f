import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { radius } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";

export const SHADOWS = {
  none: undefined,
  card: "0 0 1px rgba(0, 0, 0, 0.14), 0 2px 12px rgba(0, 0, 0, 0.05)",
  raised: "0 0 1px rgba(0, 0, 0, 0.14), 0 4px 16px rgba(0, 0, 0, 0.16)",
  glow: "0 4px 16px rgba(43, 154, 78, 0.36)",
};

type ShadowBoxProps = {
  /** "raised" floats over a map or a list; "glow" lies under a green button. */
  shadow?: keyof typeof SHADOWS;
  /** As for `Press`. */
  readsTexts?: boolean;
  /** As for `Press`. */
  once?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
} & ({ onPress?: undefined; label?: string } | { onPress: (() => unknown) | undefined; label: string });

/** A card in the theme's colour with round corners and a soft shadow; with `onPress`, all of it can be pressed. */
export function ShadowBox({ shadow = "card", onPress, label = "", readsTexts, once, style, children }: ShadowBoxProps) {
  const box = [useStyles().box, { boxShadow: SHADOWS[shadow] }, style];
  if (!onPress) return <View style={box}>{children}</View>;
  return (
    <Press label={label} readsTexts={readsTexts} once={once} activeOpacity={0.8} onPress={() => onPress()} style={box}>
      {children}
    </Press>
  );
}

const useStyles = themed((color) => ({ box: { borderRadius: radius.m, backgroundColor: color.card } }));
