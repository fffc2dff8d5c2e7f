import { type ReactElement, type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { rem, safePaddingBottom, space } from "@/common/layout";
import type { IconButtonProps } from "../buttons/IconButton";
import { useGlide } from "../motion/useGlide";
import { between } from "../overlays/motion";
import { useReveal } from "../overlays/useReveal";
import { MapButtons } from "./MapButtons";

const MARGIN = space.l;
/** Serves until a panel has been measured. */
const USUAL_HEIGHT = rem(160);

type Panel = ReactElement | false | null | undefined;

interface MapDockProps {
  /** In the right corner, top to bottom. */
  buttons?: readonly IconButtonProps[];
  /** In the left corner. */
  leftButtons?: readonly IconButtonProps[] | false;
  /** Stands beside the middle of `buttons`. */
  tip?: ReactNode;
  /** A bar below the map already keeps the phone's bottom edge free. */
  aboveBar?: boolean;
  /** The card or strip that has risen, as wide as the map. */
  children?: Panel;
}

/** One panel at a time: a component of another sort rises only when the one before has sunk. */
function useTurns(wanted: Panel) {
  const sort = wanted ? wanted.type : undefined;
  const [shown, setShown] = useState({ sort });
  const isOpen = sort !== undefined && sort === shown.sort;
  const { progress, present } = useReveal(isOpen);
  if (!present && sort !== shown.sort) setShown({ sort });

  const sinking = useRef(wanted);
  useLayoutEffect(() => {
    if (isOpen) sinking.current = wanted;
  });

  return { isOpen, progress, panel: isOpen ? wanted : present && sinking.current };
}

/** The bottom edge of every map: a panel that slides up, and buttons that ride above it. Other presses reach the map. */
export function MapDock({ buttons, leftButtons, tip, aboveBar, children }: MapDockProps) {
  const { isOpen, progress, panel } = useTurns(children);
  const [height, setHeight] = useState(USUAL_HEIGHT);
  // The buttons stay up while one panel makes way for the next.
  const lift = useGlide(children ? -height : 0);
  const bottom = aboveBar ? 0 : safePaddingBottom;
  const slide = between(progress, height + bottom, 0);

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.controls, { bottom, transform: [{ translateY: lift }] }]}>
        {leftButtons && <MapButtons buttons={leftButtons} />}
        <View style={styles.right}>
          {tip}
          {buttons && <MapButtons buttons={buttons} />}
        </View>
      </Animated.View>
      {panel && (
        <Animated.View
          onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
          style={[styles.panel, !isOpen && styles.deaf, { bottom, transform: [{ translateY: slide }] }]}
        >
          {panel}
        </Animated.View>
      )}
    </View>
  );
}

const edge = { position: "absolute", left: 0, right: 0, pointerEvents: "box-none" } as const;

const styles = StyleSheet.create({
  frame: { ...edge, top: 0, bottom: 0, overflow: "hidden" },
  controls: { ...edge, padding: MARGIN, flexDirection: "row", alignItems: "flex-end" },
  right: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end", pointerEvents: "box-none" },
  panel: edge,
  deaf: { pointerEvents: "none" },
});
