import { useRef, useState } from "react";
import { type LayoutRectangle, View } from "react-native";
import { copy } from "@/common/copy";
import { pixel, rem, space, TOUCH, textSize } from "@/common/layout";
import { themed } from "@/common/theme";
import { formatDate } from "@/common/utils/dates";
import type { CommentRecord } from "@/records";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { ActionPopover } from "./ActionPopover";
import { CommentAvatar, CountButton } from "./parts";

export interface CommentRowProps {
  /** 0 a comment, 1 a reply. */
  type?: 0 | 1;
  /** `replyTo` names the user who is answered. */
  data: CommentRecord & { replyTo?: string };
  commentCount?: number;
  onAvatarPress?: () => unknown;
  onCommentBtnPress?: () => unknown;
  onPraiseBtnPress?: () => unknown;
  onDelCommentBtnPress?: () => unknown;
}

/** A comment or a reply whose text, when tapped, offers to answer, copy or delete it. */
export function CommentRow({ type = 0, data, commentCount, ...on }: CommentRowProps) {
  const { nick_name = "", message = "", replyTo, create_at, owner } = data;
  const styles = useStyles();
  const words = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const isReply = type === 1;
  const size = isReply ? "caption" : "body";
  const avatar = isReply ? 25 : 35;

  const offerActions = () =>
    words.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  const actions = [
    ...(owner === 0 ? [{ title: "回复", run: on.onCommentBtnPress }] : []),
    { title: "复制", run: () => copy(message) },
    ...(owner === 1 ? [{ title: "删除", kind: "danger" as const, run: on.onDelCommentBtnPress }] : []),
  ];

  return (
    <View style={[styles.row, isReply && styles.reply]}>
      <Press
        label={`${nick_name}的头像`}
        onPress={() => on.onAvatarPress?.()}
        style={{ marginRight: rem(avatar) - TOUCH }}
      >
        <CommentAvatar comment={data} size={avatar} />
      </Press>
      <View style={styles.body}>
        <Text size={size} bold numberOfLines={1}>
          {nick_name}
        </Text>
        <Press
          ref={words}
          label={replyTo ? `回复${replyTo}：${message}` : message}
          onPress={offerActions}
          style={styles.words}
        >
          <Text size={size} style={{ lineHeight: textSize[size] * 1.5 }}>
            {!!replyTo && <Text size={size} bold>{`回复${replyTo}：`}</Text>}
            {message}
          </Text>
        </Press>
        <View style={styles.status}>
          <Text size="caption" tone="textSub" style={styles.body}>
            {typeof create_at === "number" ? formatDate(new Date(create_at * 1000)).fullDateWithoutSecond : create_at}
          </Text>
          <CountButton
            label="点赞"
            icon="IconThumb"
            count={data.praise_count ?? 0}
            lit={data.has_praise ? "warning" : undefined}
            onPress={on.onPraiseBtnPress}
          />
          <CountButton
            label="评论"
            icon="IconComment"
            count={isReply ? "" : commentCount}
            onPress={on.onCommentBtnPress}
          />
        </View>
      </View>
      {anchor && <ActionPopover anchor={anchor} actions={actions} onClose={() => setAnchor(undefined)} />}
    </View>
  );
}

const useStyles = themed((color) => ({
  row: { flexDirection: "row", alignItems: "flex-start", gap: space.s, marginLeft: space.l, paddingTop: space.m },
  reply: { marginLeft: rem(16 + 45), borderTopWidth: pixel, borderColor: color.hairline },
  body: { flex: 1 },
  // The touch area reaches over the name, and takes no room of its own.
  words: { paddingTop: space.xl, marginTop: space.xs - space.xl, marginRight: space.l },
  status: { flexDirection: "row", alignItems: "center" },
}));
