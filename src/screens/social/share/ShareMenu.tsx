import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space, useColors, useParams } from "@/common";
import { Picture, PopView, Press, Text, useOverlay } from "@/components";

interface Item {
  key: string;
  label: string;
  icon: PictureKey;
  /** The picture brings its own colours and fills the whole circle. */
  coloured?: boolean;
}

/** In the order in which they stand, whatever order the caller names them in. */
const ITEMS: readonly Item[] = [
  { key: "edit", label: "编辑", icon: "MoreMenuEditIcon" },
  { key: "download", label: "下载", icon: "IconDownload2" },
  { key: "wx_friend", label: "分享给朋友", icon: "ShareWXFriend", coloured: true },
  { key: "wx_timeline", label: "分享到朋友圈", icon: "ShareWXTimeline", coloured: true },
];

const CIRCLE = 44;

/** Shares nothing itself: the caller hears the choice once the sheet has gone, and may open a screen of its own. */
export function ShareMenu() {
  const { menuItems = [], onSelect } = useParams("ShareMenu").options ?? {};
  const { frame, leave } = useOverlay();
  const { fill } = useColors();
  const onItemSelect = (key: string) => leave(() => onSelect?.(key));

  return (
    <PopView {...frame} label="分享">
      <View style={styles.items}>
        {ITEMS.filter(({ key }) => menuItems.includes(key)).map(({ key, label, icon, coloured }) => (
          <Press key={key} label={label} onPress={() => onItemSelect(key)} style={styles.item}>
            {coloured ? (
              <Picture name={icon} size={CIRCLE} />
            ) : (
              <View style={[styles.circle, { backgroundColor: fill }]}>
                <Picture name={icon} size={22} tint="textMain" />
              </View>
            )}
            <Text size="caption" tone="textSub" center>
              {label}
            </Text>
          </Press>
        ))}
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  items: { flexDirection: "row", flexWrap: "wrap", paddingVertical: space.xl },
  item: { width: "25%", paddingVertical: space.s, alignItems: "center", gap: space.m },
  circle: {
    width: rem(CIRCLE),
    height: rem(CIRCLE),
    borderRadius: rem(CIRCLE / 2),
    alignItems: "center",
    justifyContent: "center",
  },
});
