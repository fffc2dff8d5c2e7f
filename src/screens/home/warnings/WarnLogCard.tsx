import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Avatar, ShadowBox, Text } from "@/components";

/** One raised warning, as a note from the system. */
export function WarnLogCard({ time, content }: { time?: string | null; content?: string | null }) {
  return (
    <ShadowBox style={styles.card}>
      <Avatar uri={null} size={36} fallback="DefaultImg2" />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text bold>系统</Text>
          <Text size="caption" tone="textSub">
            {time}
          </Text>
        </View>
        <Text>{content}</Text>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: space.m, padding: space.l },
  texts: { flex: 1, gap: space.xs },
  head: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between", gap: space.s },
});
