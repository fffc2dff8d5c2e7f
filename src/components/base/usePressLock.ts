import { useRef, useState } from "react";
import type { GestureResponderEvent } from "react-native";
import { useInFlight } from "@/common/loading/useInFlight";

/**
 * Runs a press unless the work of an earlier one is still under way. With `once`, a double tap also counts once where
 * that work takes no time: it rests until `endRest`. The hook has no effects of its own, since a list has a press area in
 * every row, and hardly any is ever pressed.
 */
export function usePressLock(action: (event: GestureResponderEvent) => unknown, once = false) {
  const [run, working] = useInFlight(action);
  // Two presses can arrive before the next render, so the state alone would let the second one through.
  const rests = useRef(false);
  const [resting, showRest] = useState(false);
  const rest = (value: boolean) => {
    rests.current = value;
    showRest(value);
  };

  const press = (event: GestureResponderEvent) => {
    if (rests.current) return;
    void run(event);
    if (once) rest(true);
  };

  return { press, working, resting, endRest: () => rest(false) };
}
