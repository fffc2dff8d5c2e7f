import { type ReactNode, useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { radius, rem, space, themed, Utils } from "@/common";
import { between, glide, ShadowBox, Text } from "@/components";
import type { ProductionRecord } from "@/records";
import { amountOf, progressOf } from "./figures";

/** How far a plan is, what it has cost and what it should bring. */
export function FigureCards({ plan }: { plan: ProductionRecord }) {
  const styles = useStyles();
  const { days, total, percent } = progressOf(plan);
  return (
    <View style={styles.cards}>
      <View style={styles.row}>
        <ProductionInfoCard caption="已种植天数">
          <Text size="headline" bold>
            <Text size="headline" tone="themeColor" bold>
              {days}
            </Text>
            /{total}
          </Text>
        </ProductionInfoCard>
        <ProductionInfoCard caption="排产计划进度">
          <Progress percent={percent} />
        </ProductionInfoCard>
      </View>
      <View style={styles.row}>
        <ProductionInfoCard caption="当前总开销">
          <Money yuan={plan.production_total_cost} tone="danger" />
        </ProductionInfoCard>
        <ProductionInfoCard caption="预期收入">
          <Money yuan={plan.expected_earnings} tone="themeColor" />
        </ProductionInfoCard>
      </View>
    </View>
  );
}

function ProductionInfoCard({ caption, children }: { caption: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <ShadowBox style={styles.card}>
      <Text size="caption" tone="textSub">
        {caption}
      </Text>
      <View style={styles.figure}>{children}</View>
    </ShadowBox>
  );
}

function Money({ yuan, tone }: { yuan?: number; tone: "danger" | "themeColor" }) {
  const figure = Utils.isEmpty(yuan) ? "--" : String(amountOf(yuan));
  return (
    <Text size={figure.length > 8 ? "title" : "headline"} bold>
      <Text size="caption" tone={tone} bold>
        ￥
      </Text>
      {figure}
    </Text>
  );
}

const GROWTH_MS = 1500;
const TRACK = rem(92);

/** The bar grows once. Its number stands beside it, where it can be read at any length. */
function Progress({ percent }: { percent: number }) {
  const styles = useStyles();
  const [grown] = useState(() => new Animated.Value(0));
  useEffect(() => glide(grown, 1, GROWTH_MS).start(), [grown]);
  const translateX = between(grown, -TRACK, (percent / 100 - 1) * TRACK);
  return (
    <View style={styles.progress}>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
      </View>
      <Text bold tone={percent > 0 ? "themeColor" : "textSub"}>
        {percent}%
      </Text>
    </View>
  );
}

const useStyles = themed((color) => ({
  cards: { padding: space.l, paddingBottom: space.s, gap: space.m },
  row: { flexDirection: "row", gap: space.m },
  card: { flex: 1, minHeight: rem(76), padding: space.m, gap: space.xs },
  figure: { flexGrow: 1, justifyContent: "center" },
  progress: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  track: { width: TRACK, height: rem(12), borderRadius: radius.full, overflow: "hidden", backgroundColor: color.fill },
  fill: { flex: 1, borderRadius: radius.full, backgroundColor: color.themeColor },
}));
