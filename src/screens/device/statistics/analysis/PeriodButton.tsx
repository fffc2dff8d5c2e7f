import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Picture, Press, Text } from "@/components";

/** A pill that names the period and promises others. */
export function PeriodButton({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press label={title} accessibilityHint="选择时间范围" onPress={() => onPress()} style={styles.area}>
      <View style={styles.pill}>
        <Text bold tone="onColor">
          {title}
        </Text>
        <Picture name="ArrowDown" size={14} tint="onColor" />
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { alignSelf: "center", justifyContent: "center", zIndex: 1 },
  pill: {
    minHeight: rem(32),
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    paddingHorizontal: space.l,
    borderRadius: radius.full,
    backgroundColor: color.greenGround,
  },
}));
