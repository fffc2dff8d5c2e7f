import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { ShadowBox, Text } from "@/components";
import type { ProductionRecord } from "@/records";
import { Fact } from "../Fact";
import { plantedArea, progressOf } from "./figures";

const STATES = ["进行中", "已收获"];

interface ProductionItemProps {
  plan: ProductionRecord;
  /** 1 harvested, 0 in progress. Where it is not known, the card has no label. */
  collected?: number;
  onPress: () => void;
}

export function ProductionItem({ plan, collected, onPress }: ProductionItemProps) {
  const { days, total } = progressOf(plan);
  return (
    <ShadowBox label={plan.production_name ?? "排产计划"} readsTexts onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <Text size="lead" bold style={styles.name}>
          {plan.production_name}
        </Text>
        <Text size="caption" tone="textSub" style={styles.batch}>
          {plan.production_batch_no}
        </Text>
      </View>
      <Fact name="作物名称" value={plan.brand_name} />
      <Fact name="种植时间" value={plan.planting_time} />
      <Fact name="种植天数" value={`${days}/${total}`} />
      <Fact name="种植面积" value={`${plantedArea(plan)}亩`} />
      <View style={styles.line}>
        <View style={styles.wide}>
          <Fact name="生长期" value={plan.current_growth_node_name} />
        </View>
        <Text tone="themeColor" bold>
          {STATES[Number(collected ?? Number.NaN)]}
        </Text>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s },
  line: { flexDirection: "row", alignItems: "baseline", gap: space.s },
  name: { flexShrink: 1 },
  // A phone would break a number that shrinks.
  batch: { flexShrink: 0, maxWidth: "50%" },
  wide: { flex: 1 },
});
