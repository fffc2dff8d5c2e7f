import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Avatar, Line, Press, ROW_LAYOUT, Text, userName } from "@/components";
import type { PrivateLetterSessionRecord } from "@/records";
import { SenderLine } from "../SenderLine";
import { letterTime } from "../times";

export function SessionItem({ session, onPress }: { session: PrivateLetterSessionRecord; onPress: () => void }) {
  const styles = useStyles();
  const name = userName(session);
  return (
    <>
      <Press label={name} readsTexts onPress={onPress} style={styles.row}>
        <Avatar uri={session.head_picture} size={44} resize={44} fallback="DefaultImg2" />
        <View style={styles.words}>
          <SenderLine name={name} time={letterTime(session.create_at)} />
          <View style={styles.line}>
            <Text tone="textSub" numberOfLines={1} style={styles.fill}>
              {session.content}
            </Text>
            {Number(session.un_read_count) > 0 && <View role="img" aria-label="未读" style={styles.dot} />}
          </View>
        </View>
      </Press>
      <Line inset={72} />
    </>
  );
}

const useStyles = themed((color) => ({
  row: { ...ROW_LAYOUT, paddingVertical: space.m },
  words: { flex: 1, gap: space.xs },
  line: { flexDirection: "row", alignItems: "center", gap: space.m },
  fill: { flex: 1 },
  dot: { width: rem(8), height: rem(8), borderRadius: radius.full, backgroundColor: color.badge },
}));
