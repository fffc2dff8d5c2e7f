import { StyleSheet } from "react-native";
import { dayText, space } from "@/common";
import { ShadowBox, Text } from "@/components";
import type { LandProductionRecord } from "@/records";

function season({ planting_time, harvest_time }: LandProductionRecord) {
  if (!planting_time) return "无";
  return harvest_time ? `${dayText(planting_time)} ~ ${dayText(harvest_time)}` : dayText(planting_time);
}

/** One land with the production plan that uses it. */
export function LandItem({ land }: { land: LandProductionRecord }) {
  const { land_parcel_name, production_name, brand_name } = land;
  return (
    <ShadowBox style={styles.card}>
      <Text size="lead" bold style={styles.name}>
        {land_parcel_name}
      </Text>
      <Text tone="textSub">{`排产名称：${production_name || "无"}`}</Text>
      <Text tone="textSub">{`作物名称：${brand_name || "无"}`}</Text>
      <Text tone="textSub">{`种植时间：${season(land)}`}</Text>
      <Text size="caption" tone={production_name ? "textMain" : "textSub"} style={styles.state}>
        {production_name ? "排产使用中" : "闲置中"}
      </Text>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.xs, paddingHorizontal: space.l, paddingVertical: space.m },
  name: { marginBottom: space.xs },
  state: { alignSelf: "flex-end" },
});
