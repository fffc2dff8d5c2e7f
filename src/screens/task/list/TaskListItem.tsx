import { StyleSheet, View } from "react-native";
import { Constants, rem, space } from "@/common";
import { Picture, ShadowBox, Text } from "@/components";
import type { TaskRecord } from "@/records";
import { Fact } from "../Fact";
import { statusIcon, statusWord, timeRange, workerNames } from "../task";
import { useStatusInk } from "../useStatusInk";

export function TaskListItem({ task, onPress }: { task: TaskRecord; onPress: () => void }) {
  const status = task.status ?? Constants.TASK_STATUS_PENDING;
  const ink = useStatusInk(status);
  return (
    <ShadowBox label={task.name ?? "任务"} readsTexts onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text size="lead" bold numberOfLines={1} style={ink}>
          {task.name}
        </Text>
        <Fact name="人员" value={workerNames(task)} numberOfLines={1} />
        <Fact name="时间" value={timeRange(task)} />
      </View>
      <View style={styles.state}>
        <Picture name={statusIcon(status)} size={28} label={statusWord(status) || undefined} />
        {task.notification_flag === 1 && (
          <Text size="caption" tone="textSub">
            已通知
          </Text>
        )}
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: rem(96),
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    paddingLeft: space.l,
    paddingRight: space.m,
    paddingVertical: space.m,
  },
  texts: { flex: 1, gap: space.xs },
  state: { minWidth: rem(40), alignItems: "center", gap: space.xs },
});
