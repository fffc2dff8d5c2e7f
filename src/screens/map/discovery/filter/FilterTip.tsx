import { Animated, StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { IconButton, Text, useReveal } from "@/components";
import { persistor, setMapFilterTipShowed, store, useAppSelector } from "@/store";

const GROUND = "rgba(0, 0, 0, 0.78)";
const POINTER = rem(6);

function closeForGood() {
  store.dispatch(setMapFilterTipShowed(true));
  void persistor.flush();
}

/** A bubble that points at the filter button from the moment it is due until the user closes it. */
export function FilterTip({ due }: { due: boolean }) {
  const wasClosed = useAppSelector((state) => state.common.mapFilterTipShowed);
  const { progress, present } = useReveal(due && !wasClosed);
  if (!present) return null;

  return (
    <Animated.View style={[styles.tip, { opacity: progress }]}>
      <View style={styles.bubble}>
        <Text size={11} tone="onColor" style={styles.text}>
          筛选条件功能包含城市、设备、农场的筛选
        </Text>
        <IconButton icon="BtnDelete" label="关闭提示" size={16} tint="onColor" onPress={closeForGood} />
      </View>
      <View style={styles.pointer} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tip: { flexShrink: 1, flexDirection: "row", alignItems: "center", marginRight: rem(4) },
  bubble: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: rem(12),
    borderRadius: rem(10),
    backgroundColor: GROUND,
  },
  text: { flexShrink: 1 },
  pointer: { borderWidth: POINTER, borderRightWidth: 0, borderColor: "transparent", borderLeftColor: GROUND },
});
