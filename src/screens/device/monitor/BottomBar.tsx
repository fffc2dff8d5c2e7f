import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { navigate, radius, safePaddingBottom, space, themed } from "@/common";
import { Picture, Press, Text } from "@/components";
import type { DeviceRef } from "@/records";
import { openComments } from "./blocks/CommentBlock";
import type { Relation } from "./useRelation";

export const BAR_HEIGHT = 54 + safePaddingBottom;

/** The counts of praises, followers and comments. */
export function BottomBar({ device, relation }: { device: DeviceRef; relation: Relation }) {
  const { device_id, device_type } = device;
  const { has_praise, praise_count, notice_user_count, message_count } = relation.state;
  const praised = has_praise === 1;
  // A count that failed to load is not 0.
  const shown = (count?: number | null) => (relation.failed ? "--" : Number(count) || 0);
  const openFans = () => navigate("Contacts", { title: "关注", type: "device_fans", device_id, device_type });

  return (
    <View role="toolbar" aria-label="设备互动" style={useStyles().bar}>
      <Count
        icon={praised ? "BottomBarPraiseActive" : "BottomBarPraise"}
        label={praised ? "已点赞" : "点赞"}
        count={shown(praise_count)}
        onPress={relation.togglePraise}
      />
      <Count icon="BottomBarFans" label="关注者" count={shown(notice_user_count)} onPress={openFans} />
      <Count icon="BottomBarComment" label="评论" count={shown(message_count)} onPress={() => openComments(device)} />
    </View>
  );
}

interface CountProps {
  icon: PictureKey;
  label: string;
  count: number | string;
  onPress: () => unknown;
}

function Count({ icon, label, count, onPress }: CountProps) {
  return (
    <Press label={`${label} ${count}`} guard={500} onPress={() => onPress()} style={useStyles().count}>
      <Picture name={icon} size={22} tint="onColor" />
      <Text size="lead" tone="onColor">
        {count}
      </Text>
    </Press>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: BAR_HEIGHT,
    paddingBottom: safePaddingBottom,
    flexDirection: "row",
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.themeColor,
  },
  count: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
}));
