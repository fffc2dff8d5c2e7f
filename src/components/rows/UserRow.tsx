import { use } from "react";
import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common/layout";
import type { RelatedUserRecord } from "@/records";
import { Press } from "../base/Press";
import { ReaderActions } from "../base/readerActions";
import { Text } from "../base/Text";
import { Avatar } from "../images/Avatar";
import { Line } from "../surfaces/Line";
import { ShadowBox } from "../surfaces/ShadowBox";
import { ROW_LAYOUT } from "./rowLayout";

interface UserRowProps {
  user: Omit<RelatedUserRecord, "user_id">;
  /** A second line, such as the phone number. */
  detail?: string | null;
  /** Shown for a user without a picture. */
  fallback?: PictureKey;
  /** Of the picture, in points. */
  size?: number;
  /** On a card of its own, with the name in bold, instead of above a line. */
  card?: boolean;
  /** Leaves the right end free for the tick of a `MutiSelectorList`. */
  tickable?: boolean;
  onPress?: () => unknown;
}

/** What a user is called: the nickname, or the phone number of somebody who has none. */
export const userName = ({ nick_name, phone }: UserRowProps["user"]) => nick_name || phone || "未命名用户";

/** One person in a list: picture, name and perhaps a second line. */
export function UserRow({ user, detail, fallback, size = 40, card, tickable, onPress }: UserRowProps) {
  const readerActions = use(ReaderActions);
  const name = userName(user);
  const second = detail === name ? null : detail;
  const style = [styles.row, tickable && styles.tickable];

  const face = (
    <>
      <Avatar uri={user.head_picture} size={size} resize={size} fallback={fallback} />
      <View style={styles.texts}>
        <Text size="lead" bold={card} numberOfLines={1}>
          {name}
        </Text>
        {second ? (
          <Text size="caption" tone="textSub" numberOfLines={1}>
            {second}
          </Text>
        ) : null}
      </View>
    </>
  );
  const row = onPress ? (
    <Press label={[name, second].filter(Boolean).join(" ")} onPress={() => onPress()} style={style}>
      {face}
    </Press>
  ) : (
    <View accessible={!tickable} {...readerActions} style={style}>
      {face}
    </View>
  );

  if (card) return <ShadowBox>{row}</ShadowBox>;
  return (
    <View>
      {row}
      <Line style={{ marginLeft: space.l + rem(size) + space.m }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...ROW_LAYOUT, paddingVertical: space.m },
  tickable: { paddingRight: rem(44) },
  texts: { flex: 1, gap: space.xxs },
});
