import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { RowArrow, ShadowBox, Text } from "@/components";

/** A report or a land in its list: a name and one line about it. */
export function LinkCard({ title, detail, onPress }: { title: string; detail: string; onPress: () => void }) {
  return (
    <ShadowBox label={title} readsTexts onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text size="lead" bold numberOfLines={1}>
          {title}
        </Text>
        <Text tone="textSub" numberOfLines={1}>
          {detail}
        </Text>
      </View>
      <RowArrow />
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: rem(80), flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  texts: { flex: 1, gap: space.s },
});
