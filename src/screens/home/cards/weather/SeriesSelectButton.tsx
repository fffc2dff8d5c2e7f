import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Picture, Press, Text } from "@/components";

/** The pill that names the series on show and opens the choice of another. */
export function SeriesSelectButton({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press label={`切换数据，当前为${title}`} onPress={onPress} style={styles.area}>
      <View style={styles.pill}>
        <Text size="caption" tone="onColor">
          {title}
        </Text>
        <Picture name="Down" size={12} tint="onColor" />
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { alignSelf: "stretch", justifyContent: "center" },
  pill: {
    height: rem(26),
    minWidth: rem(80),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.xs,
    paddingHorizontal: space.m,
    borderRadius: radius.full,
    backgroundColor: color.greenGround,
  },
}));
