import { StyleSheet, View } from "react-native";
import { navigate, rem, rowsOf, space, TOUCH } from "@/common";
import { Avatar, Press, RowArrow, ShadowBox, SwipeRow, Text } from "@/components";
import type { ControlGroupRecord } from "@/records";

const MOST_AVATARS = 5;
const COUNT_WIDTH = rem(76);

export function ControlGroupRow({ info, onDelete }: { info: ControlGroupRecord; onDelete: () => void }) {
  const name = info.group_name || "未命名";
  const users = rowsOf(info.user_list);
  const more = users.length > MOST_AVATARS ? "..." : "";

  return (
    <SwipeRow card icon="GarbageDelete" label={name} onDelete={onDelete}>
      <ShadowBox readsTexts label={name} onPress={() => navigate("ControlGroup", { group: info })} style={styles.card}>
        <View style={styles.texts}>
          <Text size="lead" bold numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.line}>
            <Text tone="textSub">
              设备:<Text tone="textActive" bold>{` ${info.device_count ?? 0}`}</Text>
            </Text>
          </View>
        </View>
        <RowArrow />
      </ShadowBox>
      {/* Laid over the card and not into it: a screen reader cannot reach a button within a button. */}
      <Press
        label={`已授权:${more} ${name}，${users.length}人`}
        onPress={() => navigate("ControlGroup", { group: info, tab: "users" })}
        style={[styles.line, styles.users]}
      >
        <Text tone="textSub">已授权:</Text>
        {users.slice(0, MOST_AVATARS).map(({ user_id, head_picture }) => (
          <Avatar key={user_id} uri={head_picture} size={16} resize={16} fallback="DefaultImg2" />
        ))}
        <Text tone="textSub">{more}</Text>
      </Press>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  texts: { flex: 1, paddingTop: space.l },
  line: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.xs },
  users: { position: "absolute", left: space.l + COUNT_WIDTH, bottom: 0 },
});
