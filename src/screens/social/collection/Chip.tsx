import { View } from "react-native";
import { radius, rem, space, themed, windowWidth } from "@/common";
import { Press, Text } from "@/components";

interface ChipProps {
  title: string;
  chosen: boolean;
  onPress: () => void;
}

/** Three stand side by side within the page's margins. */
export function Chip({ title, chosen, onPress }: ChipProps) {
  const styles = useStyles();
  return (
    <Press role="radio" label={title} aria-checked={chosen} onPress={onPress} style={styles.area}>
      <View style={[styles.chip, chosen && styles.chosen]}>
        <Text size="caption" tone={chosen ? "onColor" : "textMain"} bold={chosen} numberOfLines={1}>
          {title}
        </Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { width: Math.floor((windowWidth - 4 * space.l) / 3), justifyContent: "center" },
  chip: {
    height: rem(32),
    paddingHorizontal: space.xs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.xs,
    backgroundColor: color.fill,
  },
  chosen: { backgroundColor: color.greenGround },
}));
