import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { ShadowBox, Text } from "@/components";
import type { PolicyNewsRecord } from "@/records";

export function News({ policy, onPress }: { policy: PolicyNewsRecord; onPress: () => void }) {
  const { title, come_from, read_amount, collect_time } = policy;
  return (
    <ShadowBox label={title ?? "政策"} readsTexts once onPress={onPress} style={styles.card}>
      <Text size="lead" bold style={styles.title}>
        {title}
      </Text>
      <View style={styles.facts}>
        {come_from ? (
          <Text size="caption" tone="textSub" numberOfLines={1} style={styles.publisher}>
            {come_from}
          </Text>
        ) : null}
        <Text size="caption" tone="textSub" style={styles.readings}>
          阅读 {read_amount ?? 0}
        </Text>
        <Text size="caption" tone="textSub" style={styles.time}>
          {collect_time}
        </Text>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.m },
  title: { lineHeight: rem(24) },
  facts: { flexDirection: "row", alignItems: "center", gap: space.s },
  publisher: { flexShrink: 1 },
  readings: { flexGrow: 1, flexShrink: 0 },
  time: { flexShrink: 0 },
});
