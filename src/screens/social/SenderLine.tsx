import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Text } from "@/components";

/** The first line of a message or a session: who, and when. */
export const SenderLine = ({ name, time }: { name: string; time: string }) => (
  <View style={styles.line}>
    <Text size="lead" bold numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text size="caption" tone="textSub">
      {time}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: space.m },
  name: { flex: 1 },
});
