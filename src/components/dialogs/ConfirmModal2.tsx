import { type Ref, useImperativeHandle } from "react";
import { useDialog } from "../overlays/useOverlay";
import { ConfirmBox } from "./ConfirmBox";
import { Dialog } from "./Dialog";

export interface ConfirmModal2Handle {
  /** `onConfirm` runs at most once, before the dialog closes. */
  show(title: string, content?: string, onConfirm?: () => void): void;
  hide(): void;
}

/** A confirmation for a screen that holds it in its own view. */
export function ConfirmModal2({ ref }: { ref: Ref<ConfirmModal2Handle> }) {
  const { frame, subject, show, leave, answer } = useDialog<Parameters<ConfirmModal2Handle["show"]>>();
  useImperativeHandle(ref, () => ({ show: (...question) => show(question), hide: () => leave() }));
  if (!subject) return null;

  const [title, content, onConfirm] = subject;
  return (
    <Dialog {...frame} role="alertdialog" label={title} light>
      <ConfirmBox title={title} content={content} onCancel={leave} onConfirm={() => answer(() => onConfirm?.())} />
    </Dialog>
  );
}
