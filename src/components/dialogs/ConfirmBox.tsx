import { DialogBox, type DialogBoxProps } from "./DialogBox";

export interface ConfirmBoxProps extends Omit<DialogBoxProps, "buttons"> {
  /** "确认" takes something away, and is red. */
  kind?: "danger";
  onCancel?: () => void;
  onConfirm?: () => void;
}

/** A dialog box with "取消" and "确认". It never closes itself. */
export function ConfirmBox({ onCancel, onConfirm, kind, ...words }: ConfirmBoxProps) {
  return (
    <DialogBox
      {...words}
      buttons={[
        { text: "取消", tone: "textSub", onPress: onCancel },
        { text: "确认", tone: kind, bold: true, onPress: onConfirm },
      ]}
    />
  );
}
