import { Pressable, View } from "react-native";
import { pixel, radius, rem, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { getRelativeDateStr } from "@/common/utils/dates";
import { rowsOf } from "@/common/utils/values";
import type { CommentRecord } from "@/records";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { CommentAvatar, CountButton } from "./parts";

const REPLIES_SHOWN = 3;

type Report = (id: string, index: number) => unknown;

interface CommentItemProps {
  message: CommentRecord;
  /** Given back in every callback. */
  index?: number;
  /** The comment whose replies are being listed: a reply to any other quotes `replyToMessage`. */
  hostMessageID?: string;
  replyToMessage?: CommentRecord | null;
  /** Shows the first replies under the comment. */
  showReplyOverview?: boolean;
  onPress?: Report;
  onPraisePress?: Report;
  onReplyPress?: Report;
  onDeletePress?: Report;
}

/** One comment. It only reports what is pressed: asking and sending are the screen's. */
export function CommentItem(props: CommentItemProps) {
  const { message: comment, index = -1, hostMessageID, replyToMessage, showReplyOverview = true } = props;
  const { id, nick_name, message, create_at, owner } = comment;
  const styles = useStyles();
  const report = (callback?: Report) => () => callback?.(id, index);
  const quoted = hostMessageID && comment.parent_id !== hostMessageID ? replyToMessage : undefined;
  const action = owner === 1 ? "删除" : "回复";
  const onAction = owner === 1 ? props.onDeletePress : owner === 0 ? props.onReplyPress : undefined;

  const words = (
    <View style={styles.words}>
      <Text size="lead" bold numberOfLines={1}>
        {nick_name}:
      </Text>
      <Text style={styles.message}>
        {message}
        {quoted && <Text tone="textSub">{`//@${quoted.nick_name ?? ""}：`}</Text>}
        {quoted?.message}
      </Text>
    </View>
  );

  // A button cannot hold other buttons, so the row takes taps silently and its words stand in for it.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={report(props.onPress)} style={styles.row}>
      <CommentAvatar comment={comment} size={34} />
      <View style={styles.body}>
        {props.onPress ? (
          <Press label={[nick_name, message].join(": ")} readsTexts activeOpacity={1} onPress={report(props.onPress)}>
            {words}
          </Press>
        ) : (
          words
        )}
        {showReplyOverview && <ReplyOverview comment={comment} />}
        <View style={styles.status}>
          <Text size="caption" tone="textSub" style={styles.time}>
            {typeof create_at === "number" ? getRelativeDateStr(create_at * 1000) : create_at}
          </Text>
          <CountButton
            label="点赞"
            icon="IconThumb2"
            count={`(${comment.praise_count ?? 0})`}
            lit={comment.has_praise ? "textActive" : undefined}
            onPress={report(props.onPraisePress)}
          />
          <View style={styles.separator} />
          <Press label={action} onPress={report(onAction)} style={styles.action}>
            <Text size="caption" tone={owner === 1 ? "danger" : "textSub"}>
              {action}
            </Text>
          </Press>
        </View>
      </View>
    </Pressable>
  );
}

function ReplyOverview({ comment: { id, back } }: { comment: CommentRecord }) {
  const styles = useStyles();
  const replies = rowsOf(back);
  if (replies.length === 0) return null;
  return (
    <View style={styles.replies}>
      {replies.slice(0, REPLIES_SHOWN).map((reply) => (
        <Text key={reply.id} tone="textSub" style={styles.reply}>
          <Name of={reply} />
          {reply.parent_id !== id && "回复"}
          {reply.parent_id !== id && <Name of={replies.find((other) => other.id === reply.parent_id)} />}
          {`:  ${reply.message ?? ""}`}
        </Text>
      ))}
    </View>
  );
}

const Name = ({ of }: { of?: CommentRecord }) => <Text bold>{of?.nick_name}</Text>;

const useStyles = themed((color) => ({
  row: { flexDirection: "row", gap: space.m, paddingTop: space.m, paddingHorizontal: space.l, cursor: "auto" },
  body: { flex: 1 },
  words: { gap: space.xs },
  message: { lineHeight: rem(21) },
  replies: { gap: space.xs, marginTop: space.s, padding: space.m, borderRadius: radius.s, backgroundColor: color.fill },
  reply: { lineHeight: rem(19) },
  status: { flexDirection: "row", alignItems: "center" },
  time: { flex: 1 },
  separator: { width: pixel, height: rem(12), backgroundColor: color.track },
  action: { alignItems: "flex-end", justifyContent: "center" },
}));
