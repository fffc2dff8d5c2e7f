import { StyleSheet, View } from "react-native";
import { Text } from "@/components";

interface FactProps {
  name: string;
  value?: string | number | null;
  numberOfLines?: number;
}

/** One line of a card, such as "人员：小禾". A long value wraps beside its name; without one the name stands alone. */
export function Fact({ name, value, numberOfLines }: FactProps) {
  return (
    <View style={styles.fact}>
      <Text tone="textSub">{`${name}：`}</Text>
      <Text numberOfLines={numberOfLines} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

// Without `minWidth` a browser lets a web address run over the edge.
const styles = StyleSheet.create({
  fact: { flexDirection: "row", alignItems: "baseline" },
  value: { flex: 1, minWidth: 0 },
});
