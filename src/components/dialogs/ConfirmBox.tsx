import { DialogBox, type DialogBoxProps } from "./DialogBox";

export interface ConfirmBoxProps extends Omit<DialogBoxProps, "buttons"> {
  onCancel?: () => void;
  onConfirm?: () => void;
}

const DOUBLE_PRESS_MS = 300;

/** A dialog box with "取消" and "确认". It never closes itself. */
export function ConfirmBox({ onCancel, onConfirm, ...words }: ConfirmBoxProps) {
  return (
    <DialogBox
      {...words}
      buttons={[
        { text: "取消", tone: "textSub", guard: DOUBLE_PRESS_MS, onPress: onCancel },
        { text: "确认", bold: true, guard: DOUBLE_PRESS_MS, onPress: onConfirm },
      ]}
    />
  );
}
