import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space, TOUCH } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { isDestructive } from "../buttons/destructive";

interface BlockLinkProps {
  title: string;
  /** For screen readers, where several links share a title. */
  label?: string;
  icon?: PictureKey;
  onPress: () => unknown;
}

/** Stands at the right end of a heading, to add an entry or to delete the block. */
export function BlockLink({ title, label = title, icon, onPress }: BlockLinkProps) {
  const deletes = isDestructive(title);
  // The second tap of a double one would delete the block that has moved up.
  return (
    <Press label={label} once={deletes} onPress={() => onPress()} style={styles.link}>
      {icon && <Picture name={icon} size={16} tint="textActive" />}
      <Text tone={deletes ? "danger" : "textActive"} bold={!deletes}>
        {title}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  // Its touch area reaches beyond the heading, which stays as high as those without a link.
  link: {
    marginVertical: (rem(24) - TOUCH) / 2,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: space.xs,
  },
});
