import { useRef, useState } from "react";
import { useNav } from "@/common/navigation";
import type { FrameProps } from "./Frame";

interface Overlay {
  /** To be spread over `PopView`, `Dialog` or `IosPopView.PopView`. */
  frame: Required<Pick<FrameProps, "visible" | "onCloseRequest" | "onAnimationEnd">>;
  /** Closes; `then` runs once the overlay is gone. Only the first `leave` or `answer` counts. */
  leave: (then?: () => void) => void;
  /** Runs the action at once, and closes. Only the first `leave` or `answer` counts. */
  answer: (action: () => void) => void;
}

function useClosing(openAtFirst: boolean, onGone: (then?: () => void) => void) {
  const [visible, setVisible] = useState(openAtFirst);
  // A ref, because both presses of a double press may come before the next render.
  const state = useRef<{ open: boolean; afterwards?: () => void }>({ open: openAtFirst });

  const open = () => {
    state.current = { open: true };
    setVisible(true);
  };

  const leave: Overlay["leave"] = (then) => {
    if (!state.current.open) return;
    // As an `onPress` handler, this is given the press event.
    state.current = { open: false, afterwards: typeof then === "function" ? then : undefined };
    setVisible(false);
  };

  const answer: Overlay["answer"] = (action) => {
    if (!state.current.open) return;
    leave();
    action();
  };

  const frame: Overlay["frame"] = {
    visible,
    onCloseRequest: () => leave(),
    onAnimationEnd: (shown) => shown || onGone(state.current.afterwards),
  };
  return { frame, open, leave, answer };
}

/** The life of an overlay route: it opens when mounted, and goes back when it has closed. */
export function useOverlay(): Overlay {
  return useClosing(true, useNav().close);
}

/** The life of a sheet or dialog inside a screen: `show` opens it for a subject, which stays until it is gone. */
export function useDialog<Subject = void>() {
  const [shown, setShown] = useState<{ subject?: Subject; turn: number }>({ turn: 0 });
  const { open, ...overlay } = useClosing(false, (then) => then?.());

  const show = (subject: Subject) => {
    setShown(({ turn }) => ({ subject, turn: turn + 1 }));
    open();
  };

  /** `turn` counts the openings: as a `key`, it starts the content afresh each time. */
  return { ...overlay, ...shown, show };
}
