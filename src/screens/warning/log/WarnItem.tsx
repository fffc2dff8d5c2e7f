import { View } from "react-native";
import { pixel, rem, space, themed, Utils } from "@/common";
import { Picture, Press, Text } from "@/components";
import type { WarnLogRecord } from "@/records";
import { UNREAD } from "./filter";

interface WarnItemProps {
  warning: WarnLogRecord;
  selected: boolean;
  onPress: () => void;
}

/** One warning of the log, in bold while it is unread. */
export function WarnItem({ warning: { message, collect_time, read_status }, selected, onPress }: WarnItemProps) {
  const styles = useStyles();
  const unread = read_status === UNREAD;
  const time = collect_time ? Utils.formatDate(new Date(collect_time * 1000)).fullDateWithoutSecond : "--";

  return (
    <Press
      role="checkbox"
      aria-checked={selected}
      label={`${time} ${message ?? ""} ${unread ? "未读" : "已读"}`}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.row}
    >
      <Picture name={selected ? "CheckboxYes" : "CheckboxNo"} size={20} />
      <View style={styles.texts}>
        <View style={styles.time}>
          <Picture name="IconTimeGray" size={12} tint="textSub" />
          <Text size="caption" tone="textSub">
            {time}
          </Text>
        </View>
        <Text bold={unread} tone={unread ? "textMain" : "textSub"} style={styles.message}>
          {message}
        </Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  row: { flexDirection: "row", alignItems: "center", gap: space.m, paddingLeft: space.l },
  texts: {
    flex: 1,
    gap: space.xs,
    paddingVertical: space.m,
    paddingRight: space.l,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
  },
  time: { flexDirection: "row", alignItems: "center", gap: space.xs },
  message: { lineHeight: rem(21) },
}));
