import { View } from "react-native";
import { type CollectedValue, radius, rem, space, themed } from "@/common";
import { LatestValue, Text } from "@/components";

/** Values above their names, three to a row. */
export function LatestValueGrid({ values }: { values: readonly CollectedValue[] }) {
  const styles = useStyles();
  if (values.length === 0) return null;
  return (
    <View style={styles.grid}>
      {values.map(({ type, name, text, unit }) => (
        <View key={type} style={styles.place}>
          <View accessible style={styles.cell}>
            <LatestValue size="lead" numberOfLines={1}>
              {text}
              <Text size="caption" tone="textSub">
                {unit && ` ${unit}`}
              </Text>
            </LatestValue>
            <Text size="caption" tone="textSub" numberOfLines={1}>
              {name}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = themed((color) => ({
  grid: { margin: -space.xs, flexDirection: "row", flexWrap: "wrap" },
  place: { width: "33.33%", padding: space.xs },
  cell: {
    minHeight: rem(58),
    paddingHorizontal: space.s,
    alignItems: "center",
    justifyContent: "center",
    gap: space.xxs,
    borderRadius: radius.m,
    backgroundColor: color.fill,
  },
}));
