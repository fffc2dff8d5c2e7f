import { StyleSheet, View } from "react-native";
import { navigate, rem, space } from "@/common";
import { Line, Press, RowArrow, Text } from "@/components";
import type { MessageLogRecord } from "@/records";
import { SenderLine } from "../SenderLine";
import { messageTime } from "../times";
import { UserAvatar } from "../UserAvatar";
import { messageTarget } from "./targets";

function senderOf({ operation_user_id: id, nick_name, phone }: MessageLogRecord): { name: string; user_id?: string } {
  if (id === "system") return { name: "系统" };
  if (id === "linkage") return { name: "联动" };
  return id ? { name: nick_name || phone || "", user_id: id } : { name: "未知" };
}

/** One message. An arrow tells that it leads somewhere. */
export function MessageItem({ info }: { info: MessageLogRecord }) {
  const { name, user_id } = senderOf(info);
  const openMessageTarget = messageTarget(info.extra);

  const words = (
    <>
      <SenderLine name={name} time={messageTime(info.collect_time)} />
      <View style={styles.line}>
        <Text style={[styles.fill, styles.message]}>{info.message}</Text>
        {openMessageTarget && <RowArrow />}
      </View>
    </>
  );

  return (
    <>
      <View style={styles.row}>
        <View style={styles.avatar}>
          <UserAvatar
            uri={info.head_picture}
            name={name}
            onPress={user_id ? () => navigate("PersonalInfo", { user_id }) : undefined}
          />
        </View>
        {openMessageTarget ? (
          <Press label={info.message ?? name} readsTexts onPress={openMessageTarget} style={styles.words}>
            {words}
          </Press>
        ) : (
          <View style={styles.words}>{words}</View>
        )}
      </View>
      <Line inset={72} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingLeft: space.l },
  avatar: { paddingTop: space.m },
  words: { flex: 1, gap: space.xs, padding: space.m, paddingRight: space.l },
  line: { flexDirection: "row", alignItems: "center", gap: space.m },
  fill: { flex: 1 },
  message: { lineHeight: rem(21) },
});
