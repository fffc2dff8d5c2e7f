import { memo } from "react";
import { View } from "react-native";
import { deviceStatusText } from "@/common/device/texts";
import { radius, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";

interface StateTagProps {
  /** A device's "online", "offline" or "unused". */
  status: string | null | undefined;
  /** Stands for any other status, instead of "未知". */
  otherwise?: string;
  /** On a colour or a photo the tag needs a solid ground. */
  onColor?: boolean;
}

/** A device's state as a word and a colour: "在线", "离线" or "未启用". */
export const StateTag = memo(function StateTag({ status, otherwise, onColor }: StateTagProps) {
  const styles = useStyles();
  const online = status === "online";
  return (
    <View style={[styles.tag, online && styles.onlineTag, onColor && styles.solid]}>
      <StateDot status={status} />
      <Text size="caption" tone={online ? "textGreen" : "textMain"} numberOfLines={1}>
        {deviceStatusText(status, otherwise)}
      </Text>
    </View>
  );
});

/** The dot of a `StateTag`, for a line that names the state in its own words: green, grey, or hollow. */
export function StateDot({ status }: Pick<StateTagProps, "status">) {
  const styles = useStyles();
  return <View style={[styles.dot, status === "online" && styles.online, status === "offline" && styles.offline]} />;
}

const useStyles = themed((color) => ({
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
    borderRadius: radius.full,
    backgroundColor: color.fill,
  },
  onlineTag: { backgroundColor: color.themeTint },
  solid: { backgroundColor: color.card },
  dot: { width: 7, height: 7, borderRadius: radius.full, borderWidth: 1, borderColor: color.textSub },
  online: { borderWidth: 0, backgroundColor: color.themeColor },
  offline: { borderWidth: 0, backgroundColor: color.textSub },
}));
