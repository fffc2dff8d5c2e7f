import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, safePaddingBottom, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

export const COUNT_BAR_HEIGHT = 54 + safePaddingBottom;

interface Count {
  count?: number | null;
  onPress: () => unknown;
}

interface CountBarProps {
  label: string;
  /** The counts did not load, which is not the same as 0. */
  failed: boolean;
  praised: boolean;
  praises: Count;
  fans: Count;
  comments: Count;
}

/** The green bar at the foot of a device's or a farm's page: its praises, followers and comments. */
export function CountBar({ label, failed, praised, praises, fans, comments }: CountBarProps) {
  const styles = useStyles();

  const button = (icon: PictureKey, name: string, { count, onPress }: Count) => {
    const shown = failed ? "--" : Number(count) || 0;
    return (
      <Press label={`${name} ${shown}`} onPress={() => onPress()} style={styles.count}>
        <Picture name={icon} size={22} tint="onColor" />
        <Text size="lead" tone="onColor">
          {shown}
        </Text>
      </Press>
    );
  };

  return (
    <View role="toolbar" aria-label={label} style={styles.bar}>
      {praised ? button("BottomBarPraiseActive", "已点赞", praises) : button("BottomBarPraise", "点赞", praises)}
      {button("BottomBarFans", "关注者", fans)}
      {button("BottomBarComment", "评论", comments)}
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: COUNT_BAR_HEIGHT,
    paddingBottom: safePaddingBottom,
    flexDirection: "row",
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.greenGround,
  },
  count: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
}));
