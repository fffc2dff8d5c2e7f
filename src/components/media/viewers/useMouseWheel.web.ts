import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "@/common/useLatest";

/** Reports turns of the mouse wheel over a view, with the pointer's place in the window. */
export function useMouseWheel(
  view: RefObject<View | null>,
  onTurn: (distance: number, at: { pageX: number; pageY: number }) => void,
): void {
  const latest = useLatest(onTurn);
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => {
      // A pinch on a touchpad arrives as a wheel too, and would magnify the whole page.
      event.preventDefault();
      latest.current(event.deltaY, event);
    };
    node.addEventListener("wheel", turn, { passive: false });
    return () => node.removeEventListener("wheel", turn);
  }, [view, latest]);
}
