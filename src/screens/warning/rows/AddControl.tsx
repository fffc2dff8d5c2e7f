import { StyleSheet } from "react-native";
import { space } from "@/common";
import { Picture, Press, Text } from "@/components";

/** Stands at the right end of a block's heading and adds an entry to the block. */
export function AddControl({ title, onPress }: { title: string; onPress: () => unknown }) {
  return (
    <Press label={title} onPress={() => onPress()} style={styles.control}>
      <Picture name="BtnAddSquare" size={16} tint="textActive" />
      <Text tone="textActive" bold>
        {title}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  // The touch area reaches into the room around the heading, which stays as high as the others.
  control: { marginVertical: -space.s, flexDirection: "row", alignItems: "center", gap: space.xs },
});
