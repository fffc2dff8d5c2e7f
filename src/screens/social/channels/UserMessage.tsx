import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Avatar, Picture, Press, Spinner, Text } from "@/components";
import { ChannelImageBubble } from "./ChannelImageBubble";
import { contentOf } from "./texts";
import type { ChannelRoomEntry } from "./useChannelChat";

interface UserMessageProps {
  entry: ChannelRoomEntry;
  /** The user's own stand on the right. */
  own: boolean;
  /** Stands above, unless it is empty. */
  time: string;
  onResend: () => void;
}

export function UserMessage({ entry, own, time, onResend }: UserMessageProps) {
  const styles = useStyles();
  const { type, content } = contentOf(entry.content);
  const line = [styles.line, own && styles.reversed];

  return (
    <View style={styles.message}>
      {time ? (
        <View style={styles.time}>
          <Text size="caption" tone="textSub">
            {time}
          </Text>
        </View>
      ) : null}
      <View style={[styles.row, own && styles.reversed]}>
        <Avatar uri={entry.avatar} resize={40} />
        <View style={styles.said}>
          <View style={line}>
            <Text size="caption" tone="textSub" numberOfLines={1} style={styles.shrinks}>
              {entry.userName}
            </Text>
            {(entry.state === "failed" || entry.state === "overdue") && (
              <Press label="重新发送" once onPress={onResend} style={styles.line}>
                <Picture name="StatusCancel" size={16} />
                <Text size="caption" tone="textActive" bold>
                  重新发送
                </Text>
              </Press>
            )}
          </View>
          <View style={line}>
            {type === "image" ? (
              <ChannelImageBubble address={content} />
            ) : (
              <View style={[styles.bubble, own ? styles.own : styles.others]}>
                <Text tone={own ? "onColor" : "textMain"} selectable style={styles.text}>
                  {content}
                </Text>
              </View>
            )}
            {(entry.state === "uploading" || entry.state === "sending") && <Spinner aria-label="发送中" />}
          </View>
        </View>
        <View style={styles.farSide} />
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  message: { gap: space.m, paddingTop: space.l, paddingHorizontal: space.m },
  time: {
    alignSelf: "center",
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
    borderRadius: radius.full,
    backgroundColor: color.fill,
  },
  row: { flexDirection: "row", alignItems: "flex-start", gap: space.s },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  reversed: { flexDirection: "row-reverse" },
  said: { flex: 1, gap: space.xs },
  farSide: { width: rem(40) },
  shrinks: { flexShrink: 1 },
  bubble: {
    flexShrink: 1,
    minHeight: rem(36),
    justifyContent: "center",
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  own: { borderTopLeftRadius: radius.m, borderBottomRightRadius: radius.m, backgroundColor: color.greenGround },
  others: {
    borderTopRightRadius: radius.m,
    borderBottomLeftRadius: radius.m,
    borderWidth: 1,
    borderColor: color.hairline,
    backgroundColor: color.card,
  },
  text: { lineHeight: rem(20) },
}));
