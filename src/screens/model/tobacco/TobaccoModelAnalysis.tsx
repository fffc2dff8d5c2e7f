import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { CLIPPED, palettes, pixel, useParams, windowWidth } from "@/common";
import { FixedTheme, KeptPane, Page, TabBar, useGlide } from "@/components";
import { ChartBlock } from "./chart/ChartBlock";
import { ModelBlock } from "./ModelBlock";

const TABS = ["模型查询", "数据分析"];

/** One land's planting model, as figures and as curves. Both pages load at once and keep their own days. */
export function TobaccoModelAnalysis() {
  const planting = useParams("TobaccoModelAnalysis");
  const [shown, show] = useState(0);
  const translateX = Animated.multiply(useGlide(shown, 300), -windowWidth);

  return (
    <FixedTheme mode="light">
      <Page title="生长模型">
        <TabBar tabs={TABS} onChange={show} style={styles.tabs} />
        <View style={styles.window}>
          <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
            <KeptPane shown={shown === 0} style={styles.page}>
              <ModelBlock planting={planting} />
            </KeptPane>
            <KeptPane shown={shown === 1} style={styles.page}>
              <ChartBlock planting={planting} />
            </KeptPane>
          </Animated.View>
        </View>
      </Page>
    </FixedTheme>
  );
}

const { nav, hairline, card } = palettes.light;

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: pixel, borderColor: hairline, backgroundColor: nav },
  window: { flex: 1, ...CLIPPED, backgroundColor: card },
  strip: { flex: 1, width: TABS.length * windowWidth, flexDirection: "row" },
  page: { width: windowWidth },
});
