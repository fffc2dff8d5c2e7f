import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { ShadowBox, Spinner, Text } from "@/components";
import { ChannelAvatarGrid } from "./ChannelAvatarGrid";
import { lastTimeOf, previewOf } from "./texts";
import type { ListedChannel } from "./useChannels";

export function ChannelItem({ channel, onPress }: { channel: ListedChannel; onPress: () => void }) {
  const styles = useStyles();
  return (
    <ShadowBox
      label={channel.name}
      readsTexts
      onPress={onPress}
      style={[styles.card, Boolean(channel.is_top) && styles.pinned]}
    >
      <ChannelAvatarGrid channel={channel} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size="lead" bold numberOfLines={1} style={styles.fill}>
            {channel.name}
          </Text>
          <Text size="caption" tone="textSub">
            {lastTimeOf(channel)}
          </Text>
        </View>
        <View style={styles.line}>
          <Text tone="textSub" numberOfLines={1} style={styles.fill}>
            {previewOf(channel)}
          </Text>
          {Number(channel.unread_count) > 0 && <View role="img" aria-label="未读" style={styles.dot} />}
        </View>
      </View>
      {channel.deleting && <Spinner />}
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.m },
  pinned: { backgroundColor: color.homeMessageBarBG },
  words: { flex: 1, gap: space.xs },
  line: { flexDirection: "row", alignItems: "center", gap: space.m },
  fill: { flex: 1 },
  dot: { width: rem(8), height: rem(8), borderRadius: radius.full, backgroundColor: color.badge },
}));
