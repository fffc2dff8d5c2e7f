import { useCallback, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import {
  navigate,
  request,
  rowsOf,
  showActionSheet,
  space,
  useColors,
  useFocusEffect,
  useNav,
  useParams,
  write,
  writeOrAsk,
} from "@/common";
import { IosPopView, LoadState, NavButton, Page, TaskAlert, type TaskAlertHandle, Text } from "@/components";
import type { ResultRecord, TaskLogRecord, TaskMessageRecord } from "@/records";
import { useAppSelector } from "@/store";
import { bubbleOf } from "../timeline/bubble";
import { Inputer } from "../timeline/Inputer";
import { RecordHeader } from "../timeline/RecordHeader";
import { RecordList } from "../timeline/RecordList";
import { useOwnFarm } from "../useOwnFarm";
import { moreActions } from "./moreActions";
import { TaskBoard } from "./TaskBoard";
import { taskActions } from "./taskActions";
import { useTask } from "./useTask";

const PINNED = [1];

/** One task, what can be done with it, and its timeline. */
export function TaskDetail() {
  const params = useParams("TaskDetail");
  const { close } = useNav();
  const colors = useColors();
  const farmID = useOwnFarm(params.farmID);
  const { task, awaited, timeline, refresh, markFinished } = useTask(params.taskInfo, farmID);
  const ownsFarm = useAppSelector(
    ({ defaultFarm }) => defaultFarm.owner === 1 && String(defaultFarm.id) === String(farmID),
  );
  const ownID = useAppSelector((state) => state.userInfo.user_id);
  const mayAct = !awaited && (ownsFarm || task.is_plan_principal === true);
  const dialogs = useRef<TaskAlertHandle>(null);
  const [blur, setBlur] = useState(false);
  useFocusEffect(useCallback(() => setBlur(false), []));

  const onMorePress = () =>
    showActionSheet(
      moreActions(task).map((action) => ({ ...action, color: colors[action.tone] })),
      { title: "取消" },
      (_, { dialog }) => dialogs.current?.show(dialog, task),
    );

  const onFinishConfirm = () => {
    setBlur(true);
    navigate("TaskFinishCommit", {
      taskInfo: task,
      farmID,
      callback() {
        markFinished();
        void refresh();
        params.finishCallback?.();
      },
    });
  };

  /** A photo needs no `since`: its address is new each time. */
  const isAmong = (records: TaskLogRecord[] | undefined, detail: string, since = 0) =>
    rowsOf(records).some((record) => {
      const { text, picture } = bubbleOf(record);
      const isOwn = String(record.operator_id) === String(ownID);
      return isOwn && (text ?? picture) === detail && Number(record.operator_time) >= since;
    });

  const onSend = async ({ type, detail }: TaskMessageRecord, firstTry?: number) => {
    const body = { content: JSON.stringify({ type, detail }) };
    let isTried = firstTry !== undefined;
    const send = async (): Promise<ResultRecord> => {
      if (isTried) {
        // Only the answer may have been lost, and nobody can delete what stands there twice.
        const log = await request("getTaskLog", { path: [task.id] });
        if (log.code !== 200 || isAmong(log.data, detail, firstTry)) return log;
      }
      isTried = true;
      return request("senTaskMessage", { path: [task.id], body });
    };
    // A text returns to its field; a photo has no such place.
    const sent = await (type === "image" ? writeOrAsk(send) : write(send()));
    // The timeline may bring word of a change that the task above it must not contradict.
    if (sent) void refresh();
    return Boolean(sent);
  };

  return (
    <IosPopView.Container blur={blur}>
      <Page title="任务详情" right={mayAct && <NavButton label="更多" icon="NavMoreIcon2" onPress={onMorePress} />}>
        <ScrollView stickyHeaderIndices={PINNED} showsVerticalScrollIndicator={false}>
          {awaited ? (
            <>
              <LoadState load={awaited} isEmpty size="card" />
              {/* A message names no farm, and the server finds a task only under its own. */}
              {awaited.error && !params.farmID && (
                <Text size="caption" tone="textSub" center style={styles.hint}>
                  如果这是其他农场的任务，请先在首页切换农场
                </Text>
              )}
            </>
          ) : (
            <TaskBoard task={task} onAction={mayAct ? (dialog) => dialogs.current?.show(dialog, task) : undefined} />
          )}
          {/* The task would push its timeline down. */}
          {!awaited?.loading && (
            <RecordHeader busy={timeline.loading && timeline.data !== undefined} onRefresh={refresh} />
          )}
          {!awaited?.loading && <RecordList timeline={timeline} farmID={farmID} />}
        </ScrollView>
        <Inputer onSend={onSend} hasArrived={(text, since) => isAmong(timeline.data, text, since)} />
      </Page>
      <TaskAlert
        ref={dialogs}
        {...taskActions({ params, task, farmID, refresh, close })}
        onFinishConfirm={onFinishConfirm}
      />
    </IosPopView.Container>
  );
}

const styles = StyleSheet.create({ hint: { paddingHorizontal: space.l, paddingBottom: space.l } });
