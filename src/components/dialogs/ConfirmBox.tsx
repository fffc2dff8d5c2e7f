import { isDestructive } from "../buttons/destructive";
import { DialogBox, type DialogBoxProps } from "./DialogBox";

export interface ConfirmBoxProps extends Omit<DialogBoxProps, "buttons"> {
  onCancel?: () => void;
  onConfirm?: () => void;
}

/** A dialog box with "取消" and "确认", which is red when the question is about deleting. It never closes itself. */
export function ConfirmBox({ onCancel, onConfirm, ...words }: ConfirmBoxProps) {
  const tone = isDestructive(words.title, words.content) ? "danger" : undefined;
  return (
    <DialogBox
      {...words}
      buttons={[
        { text: "取消", tone: "textSub", onPress: onCancel },
        { text: "确认", tone, bold: true, onPress: onConfirm },
      ]}
    />
  );
}
