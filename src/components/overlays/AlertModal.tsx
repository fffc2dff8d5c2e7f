import { useRef } from "react";
import { Keyboard } from "react-native";
import { useParams } from "@/common/navigation";
import { ConfirmBox } from "../dialogs/ConfirmBox";
import { Dialog } from "../dialogs/Dialog";
import { DialogField } from "../dialogs/DialogField";
import { useOverlay } from "./useOverlay";

export function AlertModal() {
  const { title, content, buttons, config } = useParams("AlertModal");
  const { frame, leave } = useOverlay();
  const [cancelButton, confirmButton] = buttons ?? [];
  const prompt = config?.prompt;
  const text = useRef(prompt?.defaultValue);

  const close = (then?: () => void) => {
    Keyboard.dismiss();
    leave(then);
  };
  const confirm = () => close(() => (prompt ? confirmButton?.onPress?.(text.current) : confirmButton?.onPress?.()));

  const field = prompt && (
    <DialogField
      label={prompt.placeholder || title}
      onSubmitEditing={confirm}
      {...prompt}
      onChangeText={(typed) => {
        text.current = typed.trim();
        prompt.onChangeText?.(typed);
      }}
    />
  );

  return (
    <Dialog {...frame} role="alertdialog" label={title} onCloseRequest={() => close()}>
      <ConfirmBox
        title={title}
        content={content}
        kind={config?.kind}
        extras={field}
        onCancel={() => close(cancelButton?.onPress)}
        onConfirm={confirm}
      />
    </Dialog>
  );
}
