import { StyleSheet, View } from "react-native";
import { type Load, navigate, rem, rowsOf, space, windowWidth } from "@/common";
import { Avatar, LoadState, Press, RowArrow, Text, userName } from "@/components";
import type { ChannelMemberRecord } from "@/records";

const PLACE = rem(56);
const PLACES = Math.floor((windowWidth - rem(70)) / PLACE);

/** As many members as fit on one line; a tap lists them all. */
export function ChannelMemberStrip({
  channelId,
  members,
}: {
  channelId: string;
  members: Load<ChannelMemberRecord[]>;
}) {
  const listAll = () => navigate("Contacts", { title: "频道成员", type: "channel_members", channelId });
  return (
    <LoadState load={members} size="line" empty="暂无成员">
      <Press label="全部成员" readsTexts onPress={listAll} style={styles.strip}>
        <View style={styles.members}>
          {rowsOf(members.data)
            .slice(0, PLACES)
            .map((member) => (
              <View key={member.user_id} style={styles.member}>
                <Avatar uri={member.avatar} resize={40} />
                <Text size="caption" tone="textSub" numberOfLines={1}>
                  {userName(member)}
                </Text>
              </View>
            ))}
        </View>
        <RowArrow />
      </Press>
    </LoadState>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: "row", alignItems: "center", padding: space.m, paddingRight: space.l },
  members: { flex: 1, flexDirection: "row" },
  member: { width: PLACE, alignItems: "center", gap: space.xs },
});
