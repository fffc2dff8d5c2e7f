import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space, TOUCH } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

interface BlockLinkProps {
  title: string;
  /** For screen readers, where several links share a title. */
  label?: string;
  /** It takes something away: it is red, and a double tap counts once, since the next block moves up under the finger. */
  kind?: "danger";
  icon?: PictureKey;
  onPress: () => unknown;
}

/** Stands at the right end of a heading, to add an entry or to delete the block. */
export function BlockLink({ title, label = title, kind, icon, onPress }: BlockLinkProps) {
  const deletes = kind === "danger";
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
