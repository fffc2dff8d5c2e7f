import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { space, TOUCH } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";

const ARROWS = { down: "ArrowDown", sort: "SortArrow" } as const;

interface FilterBarItemProps extends Pick<PressProps, "once"> {
  title: string;
  onPress: () => unknown;
  active?: boolean;
  arrowType?: keyof typeof ARROWS;
  style?: StyleProp<ViewStyle>;
}

/**
 * One entry of a filter bar: what is chosen now, and a small arrow that promises other choices.
 * Where the room is short the longest gives way, so that a device's name cuts no short word beside it.
 */
export function FilterBarItem({ title, onPress, active, arrowType = "down", once, style }: FilterBarItemProps) {
  return (
    <Press
      label={title}
      once={once}
      onPress={() => onPress()}
      style={[styles.item, { flexShrink: title.length ** 2 }, style]}
    >
      <Text tone={active ? "textActive" : "textMain"} bold={active} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Picture name={ARROWS[arrowType]} size={14} tint={active ? "textActive" : "textSub"} />
    </Press>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: TOUCH, flexDirection: "row", alignItems: "center", gap: space.xs },
  title: { flexShrink: 1 },
});
