import { memo } from "react";
import { View } from "react-native";
import { Constants, navigate, radius, rem, space, themed, Utils } from "@/common";
import { AutoResizeImage, Avatar, Picture, Press, ShadowBox, Text } from "@/components";
import type { TaskLogRecord } from "@/records";
import { useStatusInk } from "../useStatusInk";
import { bubbleOf } from "./bubble";

export const DOT = rem(14);

interface RecordProps {
  record: TaskLogRecord;
  farmID?: string;
}

/** Who did or wrote what, and when. It is not rendered again when the board above it changes. */
export const RecordItem = memo(function RecordItem({ record, farmID }: RecordProps) {
  const styles = useStyles();
  const isMessage = record.action_type === Constants.TASK_ACTION_TYPE.MESSAGE;
  return (
    <View style={styles.record}>
      <View style={styles.row}>
        <View style={[styles.dot, isMessage && styles.hollow]} />
        <Avatar size={24} uri={Utils.resizeAliyunPicture(record.head_picture, true, 80)} fallback="DefaultImg2" />
        <Text bold numberOfLines={1} style={styles.wide}>
          {record.operator}
        </Text>
        <Text size="caption" tone="textSub">
          {Utils.getRelativeDateStr((record.operator_time ?? 0) * 1000)}
        </Text>
      </View>
      <Bubble record={record} farmID={farmID} />
    </View>
  );
});

function Bubble({ record, farmID }: RecordProps) {
  const styles = useStyles();
  const blue = useStatusInk(Constants.TASK_STATUS_FINISH);
  const { text, icon, lines = [], picture, feedbackID } = bubbleOf(record);
  return (
    <ShadowBox style={styles.bubble}>
      {picture ? (
        <Press label="查看图片" onPress={() => navigate("ImageViewerModal", { img: picture })} style={styles.picture}>
          <AutoResizeImage
            uri={Utils.resizeAliyunPicture(picture, true, undefined, 200)}
            fixHeight={100}
            maxWidth={200}
            radius="s"
          />
        </Press>
      ) : (
        <View style={styles.row}>
          <Text selectable style={styles.wide}>
            {text}
          </Text>
          {icon && <Picture name={icon} size={18} />}
        </View>
      )}
      {lines.map((line) => (
        <Text key={line} tone="textSub">
          {line}
        </Text>
      ))}
      {feedbackID ? (
        <Press
          label="查看反馈详情"
          onPress={() => navigate("TaskFeedbackDetail", { feedbackID, farmID })}
          style={styles.link}
        >
          <Text style={blue}>查看反馈详情</Text>
        </Press>
      ) : null}
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  record: { gap: space.s },
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  // As in `Fact`, for a web address.
  wide: { flex: 1, minWidth: 0 },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: radius.full,
    borderWidth: rem(4),
    borderColor: color.themeColor,
    backgroundColor: "#C4E8BC",
  },
  hollow: { borderWidth: rem(3), backgroundColor: color.backgroundMain },
  bubble: { marginLeft: DOT + space.s, padding: space.m, gap: space.xs, borderTopLeftRadius: radius.xs },
  picture: { alignSelf: "flex-start" },
  link: { alignSelf: "flex-start", justifyContent: "center", marginTop: -space.xs, marginBottom: -space.m },
}));
