import { radius, rem, space, themed } from "@/common";
import { Button, ShadowBox, Text } from "@/components";
import type { ChannelRecord } from "@/records";
import { ChannelAvatarGrid } from "./ChannelAvatarGrid";
import { CREATOR, MEMBER } from "./owner";

const RELATIONS: Partial<Record<number, string>> = { [CREATOR]: "创建者", [MEMBER]: "已关注" };

export function ResultItem({ channel, onJoin }: { channel: ChannelRecord; onJoin: () => unknown }) {
  const styles = useStyles();
  const { name, owner } = channel;
  return (
    <ShadowBox style={styles.card}>
      <ChannelAvatarGrid channel={channel} />
      <Text size="lead" bold numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {owner == null ? (
        <Button small title="关注" onPress={onJoin} />
      ) : (
        <Text tone="textSub" style={[styles.relation, owner === MEMBER && styles.outlined]}>
          {RELATIONS[owner]}
        </Text>
      )}
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  card: { minHeight: rem(68), flexDirection: "row", alignItems: "center", gap: space.m, paddingHorizontal: space.m },
  name: { flex: 1 },
  relation: { paddingHorizontal: space.s, paddingVertical: space.xs },
  outlined: { borderWidth: 1, borderColor: color.track, borderRadius: radius.l },
}));
