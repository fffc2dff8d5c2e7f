import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Picture, Text } from "@/components";

/** The first line of a card of the history: when it was collected. */
export function MomentLine({ text }: { text: string }) {
  return (
    <View style={styles.line}>
      <Picture name="IconTimeGray" size={16} tint="textSub" />
      <Text bold>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: "row", alignItems: "center", gap: space.s } });
