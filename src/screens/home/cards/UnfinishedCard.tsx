import { View } from "react-native";
import { rem, themed } from "@/common";
import { Text } from "@/components";

/** Holds the place of a chart that has no card yet, in one quiet line. */
export function UnfinishedCard({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View role="group" aria-label={title} style={styles.line}>
      <Text role="heading" aria-level={2} size={12} tone="textSub" bold>
        {title}
      </Text>
      <Text size={12} tone="textSub">
        此图表尚未完成
      </Text>
    </View>
  );
}

const useStyles = themed((color) => ({
  line: {
    minHeight: rem(32),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: rem(16),
    marginVertical: rem(4),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: rem(12),
    borderColor: color.hairline,
  },
}));
