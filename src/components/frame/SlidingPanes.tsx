import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { CLIPPED, windowWidth } from "@/common/layout";
import { KeptPane } from "./KeptPane";

/** Milliseconds from one pane to the other. */
export const PANE_SLIDE = 350;

interface SlidingPanesProps {
  /** 0 for the left pane, 1 for the right. */
  shown: number;
  /** Runs between the two. */
  position: Animated.Value;
  children: [left: ReactNode, right: ReactNode];
}

/** Two panes as wide as the window, side by side. No finger turns them, so their rows can be swiped. */
export function SlidingPanes({ shown, position, children: [left, right] }: SlidingPanesProps) {
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -windowWidth] });
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        <KeptPane shown={shown === 0} style={styles.frame}>
          {left}
        </KeptPane>
        <KeptPane shown={shown === 1} style={styles.frame}>
          {right}
        </KeptPane>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...CLIPPED, flex: 1 },
  strip: { flex: 1, width: 2 * windowWidth, flexDirection: "row" },
});
