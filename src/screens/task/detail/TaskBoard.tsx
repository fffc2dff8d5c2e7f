import { View } from "react-native";
import { Constants, radius, rem, space, themed, touch, useColors, useThemeMode } from "@/common";
import { Picture, Press, Text } from "@/components";
import type { TaskRecord } from "@/records";
import { Fact } from "../Fact";
import { statusIcon, statusWord, timeRange, workerNames } from "../task";
import { useStatusInk } from "../useStatusInk";

/** An opacity of 7 %, to be added to a colour's six digits. */
const TINT = "12";

interface TaskBoardProps {
  task: TaskRecord;
  /** Missing for somebody who may only look. */
  onAction?: (dialog: "finish" | "recovery") => void;
}

/** The task at a glance, with the button for its next step. */
export function TaskBoard({ task, onAction }: TaskBoardProps) {
  const styles = useStyles();
  const colors = useColors();
  const blue = useStatusInk(Constants.TASK_STATUS_FINISH);
  const color = Constants.TASK_STATUS_COLOR[task.status ?? 0];
  const tint = color ? color + TINT : colors.backgroundLabel;
  const backgroundColor = useThemeMode() === "dark" ? colors.modal : tint;

  return (
    <View style={[styles.board, { backgroundColor }]}>
      <View style={[styles.edge, { backgroundColor: color ?? colors.track }]} />
      <View style={styles.heading}>
        <Picture name={statusIcon(task.status)} size={22} />
        <Text size="title" bold style={styles.name}>
          {task.name}
        </Text>
        {task.notification_flag === 1 && (
          <Text size="caption" tone="textSub">
            已通知
          </Text>
        )}
      </View>
      <View style={styles.body}>
        <View style={styles.facts}>
          <Fact name="状态" value={statusWord(task.status)} />
          <Fact name="人员" value={workerNames(task)} />
          <Fact name="备注" value={task.work_content} />
          <Fact name="时间" value={timeRange(task)} />
        </View>
        {onAction && task.status === Constants.TASK_STATUS_CANCEL && (
          <Press label="恢复" onPress={() => onAction("recovery")} style={styles.button}>
            <Text bold style={blue}>
              恢复
            </Text>
          </Press>
        )}
        {onAction && task.status === Constants.TASK_STATUS_PENDING && (
          <Press label="完成任务" onPress={() => onAction("finish")} style={styles.button}>
            <Picture name="FinishBtn" size={22} />
            <Text size="caption" tone="textGreen" bold>
              完成
            </Text>
          </Press>
        )}
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  board: {
    margin: space.l,
    marginBottom: space.s,
    padding: space.l,
    paddingRight: space.m,
    gap: space.m,
    borderRadius: radius.m,
    overflow: "hidden",
  },
  edge: { position: "absolute", top: 0, bottom: 0, left: 0, width: rem(4) },
  heading: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  body: { flexDirection: "row", alignItems: "center", gap: space.s },
  facts: { flex: 1, gap: space.s },
  button: {
    width: touch(56),
    height: touch(56),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: color.hairline,
    backgroundColor: color.card,
  },
}));
