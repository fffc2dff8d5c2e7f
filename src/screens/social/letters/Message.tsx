import { StyleSheet } from "react-native";
import { navigate, parseJson, rem, space } from "@/common";
import { Text } from "@/components";
import type { PrivateLetterRecord } from "@/records";
import { timeHeader } from "../times";
import { UserAvatar } from "../UserAvatar";
import { MessageBubble } from "./MessageBubble";
import { type ShareNotice, ShareNoticeMessage } from "./ShareNoticeMessage";

interface MessageProps {
  letter: PrivateLetterRecord;
  /** The letter just above. */
  older?: PrivateLetterRecord;
  own: boolean;
}

/** One letter: a plain text, or a notice of the share robot. */
export function Message({ letter, older, own }: MessageProps) {
  const { content, parameter, f_user_id: user_id } = letter;
  const notice = parameter ? parseJson(parameter) : null;
  if (notice === undefined) {
    return (
      <Text size="caption" tone="textSub" center style={styles.broken}>
        parameter JSON error
      </Text>
    );
  }

  const avatar = (
    <UserAvatar
      uri={letter.f_header_picture}
      name={letter.f_nick_name}
      onPress={user_id ? () => navigate("PersonalInfo", { user_id, no_private_btn: true }) : undefined}
    />
  );

  return (
    <MessageBubble own={own} time={timeHeader(letter.create_at, older?.create_at)} avatar={avatar}>
      {notice && typeof notice === "object" ? (
        <ShareNoticeMessage notice={notice as ShareNotice} content={content} />
      ) : (
        <Text size="lead" selectable style={styles.text}>
          {content}
        </Text>
      )}
    </MessageBubble>
  );
}

const styles = StyleSheet.create({ broken: { paddingTop: space.l }, text: { lineHeight: rem(23) } });
