import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

interface SegmentedControlProps {
  values: readonly string[];
  /** With it the control shows what its owner says; without it the control starts at the first and keeps its own. */
  index?: number;
  /** Called on every tap, also on the active segment. */
  onChange?: (index: number) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A row of equal segments of which one is lit. */
export function SegmentedControl({ values, index, onChange, style }: SegmentedControlProps) {
  const styles = useStyles();
  const [own, setOwn] = useState(0);
  const choose = (next: number) => {
    setOwn(next);
    onChange?.(next);
  };
  return (
    <View role="tablist" style={[styles.frame, style]}>
      <View style={styles.ground} />
      {values.map((title, place) => {
        const active = place === (index ?? own);
        return (
          <Press
            key={title}
            role="tab"
            label={title}
            aria-selected={active}
            activeOpacity={0.9}
            onPress={() => choose(place)}
            style={styles.area}
          >
            <View style={[styles.segment, active && styles.active]}>
              <Text tone={active ? "onColor" : "textSub"} bold={active} numberOfLines={1}>
                {title}
              </Text>
            </View>
          </Press>
        );
      })}
    </View>
  );
}

const useStyles = themed((color) => ({
  frame: { flexDirection: "row", paddingHorizontal: space.xxs },
  // Slimmer than the touch areas of the segments that lie over it.
  ground: {
    position: "absolute",
    top: space.xs,
    bottom: space.xs,
    left: 0,
    right: 0,
    borderRadius: radius.m,
    backgroundColor: color.fill,
  },
  area: { flex: 1, height: TOUCH, justifyContent: "center" },
  segment: {
    height: rem(32),
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    alignItems: "center",
    justifyContent: "center",
  },
  active: { backgroundColor: color.greenGround },
}));
