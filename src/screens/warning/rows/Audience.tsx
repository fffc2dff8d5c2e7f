import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { Avatar, Block, Press, ROW_LAYOUT, RowArrow, Text, userName } from "@/components";
import type { RelatedUserRecord } from "@/records";

const SHOWN = 3;

interface AudienceProps {
  users: readonly RelatedUserRecord[];
  /** Stands while there is nobody. */
  placeholder?: string;
  onPress: () => void;
}

/** The first of those who are told of a rule's warnings. */
export function Audience({ users, placeholder = "", onPress }: AudienceProps) {
  const shown = users.slice(0, SHOWN);
  const rest = users.length === 0 ? placeholder : users.length > SHOWN ? "..." : "";
  const label = ["通知人员", ...shown.map(userName), rest].join(" ").trim();

  return (
    <Block title="通知人员">
      <Press label={label} onPress={onPress} style={styles.row}>
        {shown.map((user) => (
          <View key={user.user_id} style={styles.user}>
            <Avatar uri={user.head_picture} resize={40} fallback="DefaultImg2" />
            <Text size="caption" tone="textSub" numberOfLines={1} style={styles.name}>
              {userName(user)}
            </Text>
          </View>
        ))}
        <Text size="lead" tone="textSub" style={styles.rest}>
          {rest}
        </Text>
        <RowArrow />
      </Press>
    </Block>
  );
}

const styles = StyleSheet.create({
  // As high as with users, who may come while the form is being filled in.
  row: { ...ROW_LAYOUT, minHeight: rem(84), paddingVertical: space.m },
  user: { minWidth: rem(48), maxWidth: rem(84), flexShrink: 1, alignItems: "center", gap: space.xs },
  name: { maxWidth: "100%" },
  rest: { flexGrow: 1 },
});
