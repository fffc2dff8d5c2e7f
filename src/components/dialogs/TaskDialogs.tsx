import { useState } from "react";
import { radius, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { ConfirmBox, type ConfirmBoxProps } from "./ConfirmBox";
import { DialogField } from "./DialogField";

const REASON_LENGTH = 15;

type Question<Answer extends unknown[]> = Pick<ConfirmBoxProps, "title" | "content" | "kind" | "onCancel"> & {
  onConfirm: (...answer: Answer) => void;
};

/** Asks why; the reason is handed on as typed, and may be empty. */
export function TaskReasonDialog({ onConfirm, ...box }: Question<[reason: string]>) {
  const [reason, setReason] = useState("");
  return (
    <ConfirmBox
      {...box}
      onConfirm={() => onConfirm(reason)}
      extras={
        <DialogField
          label="更改理由"
          placeholder="请描述更改理由（限15字以内）"
          maxLength={REASON_LENGTH}
          onChangeText={setReason}
        />
      }
    />
  );
}

/** Asks for how many days, and why. The days are `NaN` when the text starts with no number. */
export function TaskDelayDialog({ onConfirm, ...box }: Question<[days: number, reason: string]>) {
  const [days, setDays] = useState("1");
  const [reason, setReason] = useState("");
  return (
    <ConfirmBox
      {...box}
      onConfirm={() => onConfirm(Number.parseInt(days, 10), reason)}
      extras={
        <>
          <DialogField
            label="推迟天数"
            unit="天"
            inputMode="numeric"
            value={days}
            onChangeText={setDays}
            style={CENTRED}
          />
          <DialogField
            label="推迟理由"
            placeholder="请描述推迟理由（限15字以内）"
            maxLength={REASON_LENGTH}
            onChangeText={setReason}
          />
        </>
      }
    />
  );
}

interface TaskNotifyDialogProps extends Question<[]> {
  startTime: string;
  endTime: string;
  onStartTimeSetting: () => void;
  onEndTimeSetting: () => void;
}

/** Shows when a task starts and ends, each as a button. */
export function TaskNotifyDialog(props: TaskNotifyDialogProps) {
  const { startTime, endTime, onStartTimeSetting, onEndTimeSetting, ...box } = props;
  return (
    <ConfirmBox
      {...box}
      extras={
        <>
          <TimeButton name="任务执行开始时间" time={startTime} onPress={onStartTimeSetting} />
          <TimeButton name="任务执行结束时间" time={endTime} onPress={onEndTimeSetting} />
        </>
      }
    />
  );
}

function TimeButton({ name, time, onPress }: { name: string; time: string; onPress: () => void }) {
  return (
    <Press label={time ? `${name} ${time}` : name} style={useStyles().time} onPress={() => onPress()}>
      <Picture name="IconTimeStroke" size={16} tint="textMain" />
      <Text bold>{time || name}</Text>
    </Press>
  );
}

const CENTRED = { textAlign: "center" } as const;

const useStyles = themed((color) => ({
  time: {
    height: TOUCH,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
    borderRadius: radius.s,
    backgroundColor: color.fill,
  },
}));
