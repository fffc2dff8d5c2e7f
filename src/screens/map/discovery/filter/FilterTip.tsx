import { Animated, View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { IconButton, Text, useReveal } from "@/components";
import { dispatchAndSave, setMapFilterTipShowed, useAppSelector } from "@/store";

const POINTER = rem(6);

function closeForGood() {
  void dispatchAndSave(setMapFilterTipShowed(true));
}

/** A bubble that points at the filter button from the moment it is due until the user closes it. */
export function FilterTip({ due }: { due: boolean }) {
  const styles = useStyles();
  const wasClosed = useAppSelector((state) => state.common.mapFilterTipShowed);
  const { progress, present } = useReveal(due && !wasClosed);
  if (!present) return null;

  return (
    <Animated.View style={[styles.tip, { opacity: progress }]}>
      <View style={styles.bubble}>
        <Text size="caption" tone="onColor" style={styles.text}>
          筛选条件功能包含城市、设备、农场的筛选
        </Text>
        <IconButton icon="BtnDelete" label="关闭提示" size={16} tint="onColor" onPress={closeForGood} />
      </View>
      <View style={styles.pointer} />
    </Animated.View>
  );
}

const useStyles = themed((color) => ({
  tip: { flexShrink: 1, flexDirection: "row", alignItems: "center", marginRight: space.xs },
  bubble: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: space.m,
    borderRadius: radius.m,
    backgroundColor: color.tipGround,
  },
  text: { flexShrink: 1 },
  pointer: { borderWidth: POINTER, borderRightWidth: 0, borderColor: "transparent", borderLeftColor: color.tipGround },
}));
