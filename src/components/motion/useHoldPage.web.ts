import { type RefObject, useEffect, useEffectEvent } from "react";
import type { View } from "react-native";

/** Keeps the page from scrolling under a finger on the view while `holds` says so. */
export function useHoldPage(view: RefObject<View | null>, holds: () => boolean): void {
  const hold = useEffectEvent((event: TouchEvent) => {
    if (holds() && event.cancelable) event.preventDefault();
  });
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    // React's own listeners are passive, and so cannot stop the browser.
    node.addEventListener("touchmove", hold, { passive: false });
    return () => node.removeEventListener("touchmove", hold);
  }, [view]);
}
