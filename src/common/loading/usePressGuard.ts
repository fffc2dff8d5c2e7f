import { useLayoutEffect, useRef, useState } from "react";

/** The second tap of a double one comes within this time. */
export const DOUBLE_TAP_MS = 500;

/**
 * One guard for several buttons, or for a longer time than `once` of a `Press`.
 * Runs the action at once and ignores repeats for `interval` milliseconds; with `fromStart`, the opening counts as a
 * press. Hand `resting` to the buttons, so that they don't ignore a press silently.
 */
export function usePressGuard<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  interval = DOUBLE_TAP_MS,
  { fromStart = false } = {},
) {
  const [resting, setResting] = useState(fromStart);
  // Two presses can arrive before the next render, so the state alone would let the second one through.
  const ignores = useRef(resting);

  useLayoutEffect(() => {
    ignores.current = resting;
    if (!resting) return;
    const timer = setTimeout(() => setResting(false), interval);
    return () => clearTimeout(timer);
  }, [resting, interval]);

  const press = (...args: Args): void => {
    if (ignores.current) return;
    ignores.current = interval > 0;
    setResting(interval > 0);
    action(...args);
  };

  return [press, resting] as const;
}
