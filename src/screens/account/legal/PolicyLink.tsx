import { StyleSheet } from "react-native";
import { navigate, TOUCH } from "@/common";
import { Press, Text } from "@/components";

/** Opens the agreement (type 0) or the privacy policy (type 1). */
export function PolicyLink({ title, type }: { title: string; type: 0 | 1 }) {
  return (
    <Press label={title} onPress={() => navigate("PolicyViewer", { type })} style={styles.link}>
      <Text tone="textActive" style={styles.underlined}>
        {title}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  link: { height: TOUCH, justifyContent: "center" },
  underlined: { textDecorationLine: "underline" },
});
