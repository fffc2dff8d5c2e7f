import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { navHeight, pixel, safePaddingTop, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";
import { IconBackButton } from "./NavButton";
import { NavTint } from "./navTint";

export interface NavProps {
  /** A text, or an element such as two switchable headings. */
  title?: ReactNode;
  /** Stands in place of the back arrow; `null` leaves the place empty, as on the root of a tab. */
  left?: ReactNode;
  /** One `NavButton` or several. */
  right?: ReactNode;
  /** Runs in place of going back. */
  onBack?: () => unknown;
  /** "plain" has no ground and no line; "over" floats in white over a picture, a map or the camera. */
  look?: "bar" | "plain" | "over";
  style?: StyleProp<ViewStyle>;
}

/** The navigation bar, `navHeight` high: it starts at the top edge and keeps its row clear of the status bar. */
export function Nav({ title, left, right, onBack, look = "bar", style }: NavProps) {
  const styles = useStyles();
  const [leftWidth, setLeftWidth] = useState(TOUCH);
  const [rightWidth, setRightWidth] = useState(0);
  const tint = look === "over" ? "onColor" : undefined;
  // React holds on to every update that changes nothing until the next render, which may never come.
  const measure = (known: number, keep: (width: number) => void) => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    if (width !== known) keep(width);
  };

  return (
    <NavTint value={tint}>
      <View style={[styles.nav, look !== "plain" && styles[look], style]}>
        <View style={styles.row}>
          <View style={styles.side} onLayout={measure(leftWidth, setLeftWidth)}>
            {left === undefined ? <IconBackButton onPress={onBack} /> : left}
          </View>
          {/* The wider side sets both margins, so that the title stays in the middle of the screen. */}
          <View style={[styles.title, { marginHorizontal: Math.max(leftWidth, rightWidth) }]}>
            {typeof title === "string" && title ? (
              <Text
                role="heading"
                aria-level={1}
                size="title"
                bold
                tone={tint}
                numberOfLines={1}
                style={styles.heading}
              >
                {title}
              </Text>
            ) : (
              title || null
            )}
          </View>
          <View style={styles.side} onLayout={measure(rightWidth, setRightWidth)}>
            {right}
          </View>
        </View>
      </View>
    </NavTint>
  );
}

const useStyles = themed((color) => ({
  nav: { height: navHeight, paddingTop: safePaddingTop, paddingHorizontal: space.xs, justifyContent: "center" },
  bar: { backgroundColor: color.nav, borderBottomWidth: pixel, borderBottomColor: color.hairline },
  over: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10, pointerEvents: "box-none" },
  row: { height: TOUCH, flexDirection: "row", justifyContent: "space-between", pointerEvents: "box-none" },
  side: { flexDirection: "row", alignItems: "center" },
  heading: { flexShrink: 1 },
  title: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
}));
