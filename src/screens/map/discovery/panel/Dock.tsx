import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { between, useReveal } from "@/components";
import { CARD_SHAPE } from "./CardFrame";

const PANEL_HEIGHT = CARD_SHAPE.height + rem(16);
/** The controls stand higher over the bare edge than over a panel. */
const EDGE_GAP = rem(24);

interface DockProps {
  /** What sort of panel is wanted. One of another sort waits until the one before has sunk. */
  kind: string | undefined;
  panel: ReactNode;
  /** The controls that ride on the panel. */
  children: ReactNode;
}

/** The bottom edge of the map, from which one panel at a time rises. Presses beside its parts reach the map. */
export function Dock({ kind, panel, children }: DockProps) {
  const [shownKind, setShownKind] = useState(kind);
  const isOpen = kind !== undefined && kind === shownKind;
  const { progress, present } = useReveal(isOpen);
  if (!present && kind !== shownKind) setShownKind(kind);

  const sinking = useRef(panel);
  useLayoutEffect(() => {
    if (isOpen) sinking.current = panel;
  });

  return (
    <Animated.View
      style={[styles.dock, { transform: [{ translateY: between(progress, PANEL_HEIGHT - EDGE_GAP, 0) }] }]}
    >
      <View style={styles.controls}>{children}</View>
      <Animated.View
        style={[styles.panel, !isOpen && styles.deaf, { transform: [{ translateY: between(progress, EDGE_GAP, 0) }] }]}
      >
        {isOpen ? panel : present && sinking.current}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dock: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "box-none" },
  controls: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    marginBottom: rem(16),
    pointerEvents: "box-none",
  },
  panel: { height: PANEL_HEIGHT, justifyContent: "flex-end", pointerEvents: "box-none" },
  deaf: { pointerEvents: "none" },
});
