import { type Ref, useImperativeHandle } from "react";
import { PopView, type PopViewProps } from "../overlays/PopView";
import { useDialog } from "../overlays/useOverlay";
import { WheelChoice, type WheelColumns } from "./WheelChoice";

type Answer = (indexes: number[]) => void;

export interface PopListViewHandle {
  /** The callback runs only for a confirmed choice, once the sheet has closed. */
  show(list: WheelColumns, initIndex: readonly number[] | null | undefined, callback: Answer): void;
  hide(): void;
}

interface PopListViewProps extends Pick<PopViewProps, "height" | "onAnimationEnd"> {
  ref: Ref<PopListViewHandle>;
}

/** The wheel sheet for a screen that holds it in its own view. */
export function PopListView({ ref, height, onAnimationEnd }: PopListViewProps) {
  const { frame, subject, turn, show, leave } = useDialog<Parameters<PopListViewHandle["show"]>>();
  useImperativeHandle(ref, () => ({ show: (...question) => show(question), hide: () => leave() }));
  if (!subject) return null;

  const [list, initIndex, callback] = subject;
  const report = (visible: boolean) => {
    onAnimationEnd?.(visible);
    frame.onAnimationEnd(visible);
  };

  return (
    <PopView {...frame} label="请选择" height={height} onAnimationEnd={report}>
      <WheelChoice
        key={turn}
        list={list}
        initIndex={initIndex}
        onCancel={leave}
        onConfirm={(indexes) => leave(() => callback(indexes))}
      />
    </PopView>
  );
}
