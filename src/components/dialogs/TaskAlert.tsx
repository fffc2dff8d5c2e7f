import { type Ref, useImperativeHandle, useState } from "react";
import { Keyboard } from "react-native";
import { systemAlert } from "@/common/feedback";
import type { TaskRecord } from "@/records";
import { useDialog } from "../overlays/useOverlay";
import { DateTimeWheelSheet } from "../pickers/DateTimeWheelSheet";
import { ConfirmBox, type ConfirmBoxProps } from "./ConfirmBox";
import { DialogOverSheet } from "./DialogOverSheet";
import { TaskDelayDialog, TaskNotifyDialog, TaskReasonDialog } from "./TaskDialogs";

const WORDS = {
  delete: { title: "确认删除此任务？", content: "确认删除此任务，删除不可找回", kind: "danger" },
  cancel: { title: "确认将此任务作废？", content: "确认将任务状态从「待办」更改为「作废」", kind: "danger" },
  finish: { title: "确认完成此任务？", content: "确认将任务状态从「待办」更改为「已完成」" },
  recovery: { title: "确认将此任务恢复？", content: "确认将任务状态从「作废」恢复成「待办」" },
  delay: { title: "确认推迟此任务？", content: "确认推迟此任务，推迟天数为：" },
  notify: { title: "确认通知此任务", content: "确认通知此任务，可对任务时间进行更改。" },
} satisfies Record<string, Pick<ConfirmBoxProps, "title" | "content" | "kind">>;

type TaskAction = keyof typeof WORDS;
type TimeField = "start_time" | "end_time";

export interface TaskAlertHandle {
  show(type: TaskAction, task: TaskRecord, index?: number): void;
  hide(): void;
}

interface TaskAlertProps {
  ref: Ref<TaskAlertHandle>;
  onDeleteConfirm?: (task: TaskRecord, index?: number) => void;
  onCancelConfirm?: (reason: string) => void;
  onFinishConfirm?: () => void;
  onRecoveryConfirm?: (reason: string) => void;
  /** The days are not checked: they may be `NaN` or below 1. */
  onDelayConfirm?: (days: number, reason: string) => void;
  /** Is given a copy of the task with the times as they were set. */
  onNotifyConfirm?: (task: TaskRecord, index?: number) => void;
}

/** The server's times may carry seconds, which the wheels cannot set. */
const toTheMinute = (time?: string | null) => (time ?? "").slice(0, 16);

/** The dialogs that delete, void, finish, restore, postpone or announce a task. The requests are the screen's. */
export function TaskAlert({ ref, ...on }: TaskAlertProps) {
  const dialog = useDialog<{ type: TaskAction; task: TaskRecord; index?: number }>();
  const sheet = useDialog<TimeField>();
  const [changedTimes, setChangedTimes] = useState<Partial<Pick<TaskRecord, TimeField>>>({});

  const hide = () => {
    Keyboard.dismiss();
    sheet.leave();
    dialog.leave();
  };

  useImperativeHandle(ref, () => ({
    show(type, task, index) {
      setChangedTimes({});
      dialog.show({ type, task, index });
    },
    hide,
  }));
  if (!dialog.subject) return null;

  const { type, index } = dialog.subject;
  const task = { ...dialog.subject.task, ...changedTimes };
  const box = { ...WORDS[type], onCancel: hide };

  const confirm = (action: () => void) => {
    dialog.answer(action);
    hide();
  };

  const notify = () => {
    if (toTheMinute(task.start_time) < toTheMinute(task.end_time)) confirm(() => on.onNotifyConfirm?.(task, index));
    else systemAlert("提示", "结束时间必须大于开始时间", [{ text: "确认" }]);
  };

  const boxes = {
    delete: <ConfirmBox {...box} onConfirm={() => confirm(() => on.onDeleteConfirm?.(task, index))} />,
    finish: <ConfirmBox {...box} onConfirm={() => confirm(() => on.onFinishConfirm?.())} />,
    cancel: <TaskReasonDialog {...box} onConfirm={(reason) => confirm(() => on.onCancelConfirm?.(reason))} />,
    recovery: <TaskReasonDialog {...box} onConfirm={(reason) => confirm(() => on.onRecoveryConfirm?.(reason))} />,
    delay: <TaskDelayDialog {...box} onConfirm={(days, reason) => confirm(() => on.onDelayConfirm?.(days, reason))} />,
    notify: (
      <TaskNotifyDialog
        {...box}
        startTime={toTheMinute(task.start_time)}
        endTime={toTheMinute(task.end_time)}
        onStartTimeSetting={() => sheet.show("start_time")}
        onEndTimeSetting={() => sheet.show("end_time")}
        onConfirm={notify}
      />
    ),
  };

  const field = sheet.subject;
  const wheels = field && (
    <DateTimeWheelSheet
      key={sheet.turn}
      initTime={task[field]}
      onCancel={sheet.leave}
      onConfirm={(time) => sheet.answer(() => setChangedTimes({ ...changedTimes, [field]: time }))}
    />
  );

  return (
    <DialogOverSheet
      key={dialog.turn}
      {...dialog.frame}
      label={box.title}
      onCloseRequest={hide}
      sheet={wheels}
      sheetVisible={sheet.frame.visible}
    >
      {boxes[type]}
    </DialogOverSheet>
  );
}
