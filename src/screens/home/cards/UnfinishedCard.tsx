import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Text } from "@/components";

/** Holds the place of a chart that has no card yet, in one quiet line. */
export function UnfinishedCard({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View role="group" aria-label={title} style={styles.line}>
      <Text role="heading" aria-level={2} size="caption" tone="textSub" bold>
        {title}
      </Text>
      <Text size="caption" tone="textSub">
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
    marginHorizontal: space.l,
    marginVertical: space.xs,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: radius.m,
    borderColor: color.hairline,
  },
}));
