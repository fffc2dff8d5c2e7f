import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Picture, Press, ShadowBox, Text } from "@/components";
import type { CatalogueEntry } from "./catalogue";

interface ChartTypeTileProps {
  entry: CatalogueEntry;
  selected: boolean;
  onPress: () => void;
}

/** One chart type with a sketch of it, half a line wide. */
export function ChartTypeTile({ entry: { label, picture }, selected, onPress }: ChartTypeTileProps) {
  const styles = useStyles();
  return (
    <Press role="radio" label={label} aria-checked={selected} activeOpacity={0.8} onPress={onPress} style={styles.area}>
      <ShadowBox style={[styles.card, selected && styles.selected]}>
        <Text bold tone={selected ? "textActive" : "textMain"} numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <Picture name={picture} style={styles.sketch} />
        {selected && (
          <View style={styles.mark}>
            <Picture name="CheckMark" size={16} tint="textActive" />
          </View>
        )}
      </ShadowBox>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { width: "50%", padding: space.m / 2 },
  card: { borderWidth: 2, borderColor: "transparent", paddingBottom: space.xs },
  selected: { borderColor: color.themeColor },
  label: { lineHeight: rem(34), paddingHorizontal: space.s },
  sketch: { height: rem(88) },
  // On the sketch, since a long label needs its whole line.
  mark: {
    position: "absolute",
    right: space.xs,
    bottom: space.xs,
    padding: space.xs,
    borderRadius: radius.full,
    backgroundColor: color.card,
  },
}));
