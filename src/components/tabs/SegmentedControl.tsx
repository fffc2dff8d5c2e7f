import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

interface SegmentedControlProps {
  values: readonly string[];
  /** One for each value. With them the segments are larger, and fill the card that the owner puts around them. */
  icons?: readonly PictureKey[];
  /** With it the control shows what its owner says; without it the control starts at the first and keeps its own. */
  index?: number;
  /** Called on every tap, also on the active segment. */
  onChange?: (index: number) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A row of equal segments of which one is lit. */
export function SegmentedControl({ values, icons, index, onChange, style }: SegmentedControlProps) {
  const styles = useStyles();
  const [own, setOwn] = useState(0);
  const choose = (next: number) => {
    setOwn(next);
    onChange?.(next);
  };
  return (
    <View role="tablist" style={[styles.frame, !icons && styles.inset, style]}>
      {!icons && <View style={styles.ground} />}
      {values.map((title, place) => {
        const active = place === (index ?? own);
        const icon = icons?.[place];
        const tone = active ? "onColor" : icon ? "textActive" : "textSub";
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
            <View style={[styles.segment, icon ? styles.large : styles.slim, active && styles.active]}>
              {icon && <Picture name={icon} size={20} tint={tone} />}
              <Text size={icon ? "lead" : "body"} tone={tone} bold={active || Boolean(icon)} numberOfLines={1}>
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
  frame: { flexDirection: "row" },
  inset: { paddingHorizontal: space.xxs },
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
  segment: { alignItems: "center", justifyContent: "center" },
  slim: { height: rem(32), paddingHorizontal: space.s, borderRadius: radius.s },
  large: { height: TOUCH, flexDirection: "row", gap: space.s },
  active: { backgroundColor: color.greenGround },
}));
