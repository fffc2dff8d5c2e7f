import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { radius, space } from "@/common";
import { Picture, ShadowBox } from "@/components";

/** So many points before the end count as the end. */
const NEAR = 10;

/** Scrolls its content, and shows an arrow while there is more below. */
export function HintedScroll({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(0);
  const [whole, setWhole] = useState(0);
  const [atEnd, setAtEnd] = useState(false);
  return (
    <View style={styles.fill}>
      <ScrollView
        tabIndex={0}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setVisible(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setWhole(height)}
        onScroll={({ nativeEvent }) => setAtEnd(nativeEvent.contentOffset.y + visible + NEAR >= whole)}
      >
        {children}
      </ScrollView>
      {whole > visible && !atEnd && (
        <ShadowBox shadow="raised" style={styles.hint}>
          <Picture name="MoreContent" size={20} label="下面还有内容" />
        </ShadowBox>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hint: {
    position: "absolute",
    bottom: space.l,
    alignSelf: "center",
    padding: space.xs,
    borderRadius: radius.full,
    pointerEvents: "none",
  },
});
