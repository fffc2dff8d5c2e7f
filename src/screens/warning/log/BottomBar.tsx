import { View } from "react-native";
import { pixel, safePaddingBottom, space, themed } from "@/common";
import { Button, Picture, Press, Text } from "@/components";

interface BottomBarProps {
  all: boolean;
  onCheckAll: (all: boolean) => void;
  onDelete: () => unknown;
  onSetRead: () => unknown;
}

/** What can be done with the ticked warnings. */
export function BottomBar({ all, onCheckAll, onDelete, onSetRead }: BottomBarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <Press
        role="checkbox"
        aria-checked={all}
        label="全选"
        onPress={() => onCheckAll(!all)}
        style={[styles.third, styles.all]}
      >
        <Picture name={all ? "CheckboxYes" : "CheckboxNo"} size={20} />
        <Text size="lead">全选</Text>
      </Press>
      <Button small kind="danger" title="删除" onPress={onDelete} style={styles.third} />
      <Button small kind="quiet" title="已读" onPress={onSetRead} style={styles.third} />
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    flexDirection: "row",
    gap: space.m,
    paddingHorizontal: space.l,
    paddingTop: space.xs,
    paddingBottom: space.xs + safePaddingBottom,
    borderTopWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.card,
  },
  third: { flex: 1 },
  all: { flexDirection: "row", alignItems: "center", gap: space.m },
}));
