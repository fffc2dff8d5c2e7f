import { type ReactElement, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { rem, safePaddingBottom } from "@/common/layout";
import { useGlide } from "../motion/useGlide";
import { between } from "../overlays/motion";
import { useReveal } from "../overlays/useReveal";
import { ShadowBox } from "../surfaces/ShadowBox";
import { MapButtons, type MapButtonsProps } from "./MapButtons";

const GAP = rem(12);
const FLOOR = rem(16) + safePaddingBottom;

export interface MapDockProps extends Pick<MapButtonsProps, "buttons"> {
  /** In the left corner, across from `buttons`. */
  leftButtons?: MapButtonsProps["buttons"] | false;
  /** What the card shows; without it the card slides away. */
  children?: ReactElement | false | null;
}

/** The bottom edge of a map: a card that slides up, and buttons that ride just above it. */
export function MapDock({ buttons, leftButtons, children }: MapDockProps) {
  const isOpen = Boolean(children);
  const { progress, present } = useReveal(isOpen);
  const [height, setHeight] = useState(rem(160));
  const lift = useGlide(isOpen ? -height - GAP : 0);

  // A card that is sliding away still shows what it showed.
  const content = useRef(children);
  if (children) content.current = children;

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.buttons, { transform: [{ translateY: lift }] }]}>
        {leftButtons && <MapButtons buttons={leftButtons} style={styles.inRow} />}
        <MapButtons buttons={buttons} style={[styles.inRow, styles.atEnd]} />
      </Animated.View>
      {present && (
        <Animated.View
          onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
          style={[
            styles.card,
            !isOpen && styles.leaving,
            { transform: [{ translateY: between(progress, height + FLOOR, 0) }] },
          ]}
        >
          <ShadowBox shadow="raised">{content.current}</ShadowBox>
        </Animated.View>
      )}
    </View>
  );
}

const place = { position: "absolute", left: rem(16), right: rem(16), bottom: FLOOR } as const;

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "box-none" },
  buttons: {
    ...place,
    flexDirection: "row",
    alignItems: "flex-end",
    pointerEvents: "box-none",
  },
  inRow: { position: "relative", right: 0, bottom: 0 },
  atEnd: { marginLeft: "auto" },
  card: place,
  leaving: { pointerEvents: "none" },
});
