import { View } from "react-native";
import { radius, rem, space, themed, useNav, useObservable } from "@/common";
import { Avatar, IconButton, Text } from "@/components";
import type { LiveClock } from "./LiveClock";
import type { RoomConnection } from "./RoomConnection";

/** Whose room it is, how many watch, and how long it has to go. */
export function TopBar({ connection, clock }: { connection: RoomConnection; clock: LiveClock }) {
  const styles = useStyles();
  const { close } = useNav();
  const owner = useObservable(connection.owner);
  const watchers = useObservable(connection.watchers);

  return (
    <View style={styles.bar}>
      <Avatar uri={owner?.userHeaderImage} size={36} resize={36} fallback="AuthUserDefaultHead" />
      <View style={styles.room}>
        <Text tone="onColor" bold numberOfLines={1}>
          {owner?.nickName}
        </Text>
        <Text size="caption" tone="onColor" numberOfLines={1}>
          {`${watchers.length}人正在观看`}
        </Text>
      </View>
      <CountdownLabel clock={clock} />
      <IconButton label="退出直播间" icon="LiveRoomCloseBtn" onPress={() => close()} />
    </View>
  );
}

function CountdownLabel({ clock }: { clock: LiveClock }) {
  const styles = useStyles();
  const label = useObservable(clock.label);
  return (
    <View style={styles.countdown}>
      <View style={styles.dot} />
      <Text size="caption" tone="onColor" style={styles.figures}>
        {label}
      </Text>
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: { flexDirection: "row", alignItems: "center", gap: space.s, paddingLeft: space.m, paddingRight: space.xs },
  room: { flex: 1 },
  countdown: { flexDirection: "row", alignItems: "center", gap: space.xs },
  dot: { width: rem(6), height: rem(6), borderRadius: radius.full, backgroundColor: color.badge },
  figures: { fontVariant: ["tabular-nums"] },
}));
