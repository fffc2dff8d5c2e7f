import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "@/common/useLatest";

const KEY_STEPS: Partial<Record<string, number>> = {
  ArrowUp: -1,
  ArrowLeft: -1,
  ArrowDown: 1,
  ArrowRight: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** A touchpad adds up small distances to this; one notch of a mouse wheel is more, and still only one step. */
const STEP_DISTANCE = 40;

/** Reports the mouse wheel and the arrow keys over a control as steps. */
export function useDesktopSteps(control: RefObject<View | null>, onSteps: (steps: number) => void): void {
  const latest = useLatest(onSteps);

  useEffect(() => {
    const node = control.current as unknown as HTMLElement;
    let travelled = 0;

    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      travelled += event.deltaMode === event.DOM_DELTA_PIXEL ? event.deltaY : event.deltaY * STEP_DISTANCE;
      if (Math.abs(travelled) < STEP_DISTANCE) return;
      latest.current(Math.sign(travelled));
      travelled = 0;
    };

    const onKey = (event: KeyboardEvent) => {
      const steps = KEY_STEPS[event.key];
      if (steps === undefined) return;
      event.preventDefault();
      latest.current(steps);
    };

    // "hidden" could still be scrolled, by a search in the page for instance, and the wheel would show another row.
    node.style.overflow = "clip";
    node.style.touchAction = "none";
    // React's own wheel listener is passive and could not keep the page from scrolling.
    node.addEventListener("wheel", onWheel, { passive: false });
    node.addEventListener("keydown", onKey);
    return () => {
      node.removeEventListener("wheel", onWheel);
      node.removeEventListener("keydown", onKey);
    };
  }, [control, latest]);
}
