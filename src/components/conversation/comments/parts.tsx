import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { space } from "@/common/layout";
import type { ColorName } from "@/common/theme";
import { resizeAliyunPicture } from "@/common/utils/addresses";
import type { CommentRecord } from "@/records";
import { Picture } from "../../base/Picture";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { Avatar } from "../../images/Avatar";

export const CommentAvatar = ({ comment, size }: { comment: CommentRecord; size: number }) => (
  <Avatar uri={resizeAliyunPicture(comment.head_picture, true, 100)} size={size} fallback="DefaultImg2" />
);

interface CountButtonProps {
  label: string;
  icon: PictureKey;
  count?: string | number;
  /** Its colour, once the user has added to the count themselves. */
  lit?: ColorName;
  onPress?: () => unknown;
}

export function CountButton({ label, icon, count = "", lit, onPress }: CountButtonProps) {
  const tone = lit ?? "textSub";
  return (
    <Press label={`${lit ? "已" : ""}${label} ${count}`.trim()} onPress={() => onPress?.()} style={styles.button}>
      <Picture name={icon} size={16} tint={tone} />
      <Text size="caption" tone={tone}>
        {count}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", gap: space.xs, paddingHorizontal: space.l },
});
