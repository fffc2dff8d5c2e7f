import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { ShadowBox, Text } from "@/components";
import type { PolicyNewsRecord } from "@/records";

export function News({ policy, onPress }: { policy: PolicyNewsRecord; onPress: () => void }) {
  const { title, come_from, read_amount, collect_time } = policy;
  return (
    <ShadowBox label={title ?? "政策"} onPress={onPress} style={styles.card}>
      <Text size={16} bold style={styles.title}>
        {title}
      </Text>
      <View style={styles.facts}>
        {come_from ? (
          <Text size={12} tone="textSub" numberOfLines={1} style={styles.publisher}>
            {come_from}
          </Text>
        ) : null}
        <Text size={12} tone="textSub" style={styles.readings}>
          阅读 {read_amount ?? 0}
        </Text>
        <Text size={12} tone="textSub" style={styles.time}>
          {collect_time}
        </Text>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { padding: rem(16), gap: rem(12) },
  title: { lineHeight: rem(24) },
  facts: { flexDirection: "row", alignItems: "center", gap: rem(10) },
  publisher: { flexShrink: 1 },
  readings: { flexGrow: 1, flexShrink: 0 },
  time: { flexShrink: 0 },
});
