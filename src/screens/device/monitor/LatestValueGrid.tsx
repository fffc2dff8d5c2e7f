import { View } from "react-native";
import { rem, themed, type Utils } from "@/common";
import { Text } from "@/components";

/** Values above their names, three to a row. */
export function LatestValueGrid({ values }: { values: readonly Utils.CollectedValue[] }) {
  const styles = useStyles();
  if (values.length === 0) return null;
  return (
    <View style={styles.grid}>
      {values.map(({ type, name, text, unit }) => (
        <View key={type} style={styles.place}>
          <View accessible style={styles.cell}>
            <Text size={16} bold numberOfLines={1}>
              {text}
              <Text size={11}>{unit && ` ${unit}`}</Text>
            </Text>
            <Text size={12} tone="textSub" numberOfLines={1}>
              {name}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = themed((color) => ({
  grid: { margin: -rem(4), flexDirection: "row", flexWrap: "wrap" },
  place: { width: "33.33%", padding: rem(4) },
  cell: {
    minHeight: rem(58),
    paddingHorizontal: rem(6),
    alignItems: "center",
    justifyContent: "center",
    gap: rem(2),
    borderRadius: rem(12),
    backgroundColor: color.fill,
  },
}));
