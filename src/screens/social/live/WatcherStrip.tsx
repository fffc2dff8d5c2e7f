import { View } from "react-native";
import { navigate, radius, rem, space, TOUCH, themed, useObservable } from "@/common";
import { Avatar, Picture, Press, Text } from "@/components";
import type { RoomConnection } from "./RoomConnection";

const HEADS = 5;

/** The latest watchers' heads, which open the list of all, under the notices of who has just come in. */
export function WatcherStrip({ connection }: { connection: RoomConnection }) {
  const styles = useStyles();
  const list = useObservable(connection.watchers);
  const comers = useObservable(connection.comers);

  return (
    <View>
      <View style={styles.notices}>
        {comers.map(({ n, nickName }, index) => (
          <View key={n} style={[styles.notice, index < comers.length - 1 && styles.older]}>
            <Text size="caption" tone="onColor" numberOfLines={1}>
              {`用户 ${nickName} 加入了直播间`}
            </Text>
          </View>
        ))}
      </View>
      <Press
        label="观看列表"
        onPress={() => navigate("Contacts", { type: "watchers", title: "观看列表", list })}
        style={styles.heads}
      >
        <Picture name="ArrowLeftSmall" size={[8, 14]} tint="onColor" style={styles.arrow} />
        {list.slice(-HEADS).map(({ userId, userHeaderImage }, index) => (
          <View key={userId} style={[styles.head, { zIndex: HEADS - index }]}>
            <Avatar uri={userHeaderImage} size={24} resize={24} fallback="AuthUserDefaultHead" />
          </View>
        ))}
      </Press>
    </View>
  );
}

const OVERLAP = rem(6);

const useStyles = themed((color) => ({
  // Clear of the history's handle.
  notices: {
    position: "absolute",
    left: TOUCH,
    bottom: "100%",
    width: rem(220),
    alignItems: "flex-start",
    gap: space.xs,
    pointerEvents: "none",
  },
  notice: {
    maxWidth: "100%",
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
    borderRadius: radius.full,
    backgroundColor: color.photoShade,
  },
  older: { opacity: 0.6 },
  heads: { flexDirection: "row", alignItems: "center", paddingHorizontal: space.m },
  arrow: { marginRight: space.s + OVERLAP },
  head: { marginLeft: -OVERLAP },
}));
