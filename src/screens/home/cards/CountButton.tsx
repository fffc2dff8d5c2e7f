import { StyleSheet } from "react-native";
import { space } from "@/common";
import { Press, Text } from "@/components";

interface CountButtonProps {
  count: number;
  word: string;
  /** What stands above it, which a screen reader says first. */
  heading?: string;
  onPress: () => unknown;
}

/** A count above its word; it opens the list of what it counts. Those in a row share its width. */
export function CountButton({ count, word, heading = "", onPress }: CountButtonProps) {
  return (
    <Press label={`${heading} ${count} ${word}`.trim()} onPress={onPress} style={styles.count}>
      <Text size="headline" tone="textActive" bold numberOfLines={1}>
        {count}
      </Text>
      <Text size="caption" tone="textSub">
        {word}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  count: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.xxs },
});
