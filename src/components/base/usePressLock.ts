import { useRef, useState } from "react";
import type { GestureResponderEvent } from "react-native";

const FREE = { working: false, resting: false };

/**
 * Runs a press unless the work of an earlier one is still under way. With `once`, a double tap also counts once where
 * that work takes no time: it rests until `endRest`. The hook has no effects of its own, since a list has a press area in
 * every row, and hardly any is ever pressed.
 */
export function usePressLock(action: (event: GestureResponderEvent) => unknown, once = false) {
  // Two presses can arrive before the next render, so the state alone would let the second one through.
  const lock = useRef(FREE);
  const [shown, show] = useState(FREE);
  const change = (part: Partial<typeof FREE>) => {
    lock.current = { ...lock.current, ...part };
    show(lock.current);
  };

  const press = async (event: GestureResponderEvent): Promise<void> => {
    if (lock.current.working || lock.current.resting) return;
    const work = action(event);
    if (once) change({ resting: true });
    if (!(work instanceof Promise)) return;
    change({ working: true });
    try {
      await work;
    } finally {
      change({ working: false });
    }
  };

  return { press, ...shown, endRest: () => change({ resting: false }) };
}
