import { useRef } from "react";

/** Runs the action at once and ignores repeats for `interval` milliseconds. */
export function usePressGuard<Args extends unknown[]>(action: (...args: Args) => unknown, interval = 500) {
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args): void => {
    // Not the wall clock: setting that back would lock the button for as long.
    const now = performance.now();
    if (now - acceptedAt.current < interval) return;
    acceptedAt.current = now;
    action(...args);
  };
}
