import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { type ColorName, rem, space, TOUCH } from "@/common";
import { Picture, Text } from "@/components";

/** The line under a cell's card. */
export function CellName({ name, mark, tone }: { name: string; mark?: PictureKey; tone?: ColorName }) {
  return (
    <View style={styles.line}>
      {mark && <Picture name={mark} size={12} style={styles.mark} />}
      <Text size="caption" tone={tone} center numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const LINE_HEIGHT = Math.max(15, rem(15));

const styles = StyleSheet.create({
  line: {
    height: TOUCH,
    paddingTop: rem(6),
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "center",
    gap: space.xs,
  },
  mark: { marginTop: (LINE_HEIGHT - rem(12)) / 2 },
  name: { flexShrink: 1, lineHeight: LINE_HEIGHT },
});
