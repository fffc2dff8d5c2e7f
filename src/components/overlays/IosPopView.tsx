import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { radius, space } from "@/common/layout";
import { palettes, useColors } from "@/common/theme";
import { between } from "./motion";
import { PopView, type PopViewProps } from "./PopView";
import { useReveal } from "./useReveal";

/** Wraps a screen that opens a full-height overlay: while `blur` holds, the screen steps back behind it. */
function Container({ blur = false, children }: { blur?: boolean; children: ReactNode }) {
  const { progress, present } = useReveal(blur);
  return (
    <View style={[styles.fill, present && styles.behind]}>
      <Animated.View
        style={[styles.fill, present && styles.card, { transform: [{ scale: between(progress, 1, 0.92) }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

type FullPopViewProps = Omit<PopViewProps, "height" | "style"> & { backgroundColor?: string };

/** The page of a full-height overlay. It stays clear of the status bar and the bottom inset. */
function FullPopView({ backgroundColor, ...frame }: FullPopViewProps) {
  const color = useColors();
  return <PopView {...frame} style={[styles.page, { backgroundColor: backgroundColor ?? color.backgroundMain }]} />;
}

export const IosPopView = { Container, PopView: FullPopView };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  behind: { backgroundColor: palettes.dark.backgroundMain },
  card: { borderRadius: radius.m, overflow: "hidden" },
  page: { flex: 1, marginTop: space.xl },
});
