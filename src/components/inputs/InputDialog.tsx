import { useState } from "react";
import { Dialog } from "../dialogs/Dialog";
import { DialogBox } from "../dialogs/DialogBox";
import { DialogField } from "../dialogs/DialogField";

interface InputDialogProps {
  visible: boolean;
  title: string;
  placeholder?: string;
  /** The text at each opening. */
  defaultValue?: string;
  /** Also answers the back key. */
  onCancel: () => void;
  onConfirm: (text: string) => void;
}

/** Asks for one line of text inside a screen. It never closes itself, so its owner can refuse the text. */
export function InputDialog({ visible, ...prompt }: InputDialogProps) {
  return (
    <Dialog visible={visible} label={prompt.title} onCloseRequest={prompt.onCancel}>
      <Prompt {...prompt} />
    </Dialog>
  );
}

function Prompt(props: Omit<InputDialogProps, "visible">) {
  const { title, placeholder = "请输入", defaultValue = "", onCancel, onConfirm } = props;
  const [text, setText] = useState(defaultValue);
  const confirm = () => onConfirm(text);
  return (
    <DialogBox
      title={title}
      extras={
        <DialogField
          autoFocus
          label={title}
          placeholder={placeholder}
          value={text}
          onChangeText={setText}
          onSubmitEditing={confirm}
        />
      }
      buttons={[
        { text: "取消", tone: "textSub", onPress: onCancel },
        { text: "确定", bold: true, onPress: confirm },
      ]}
    />
  );
}
