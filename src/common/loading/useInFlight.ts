import { useRef, useState } from "react";

/**
 * Guards an action: `run` does nothing while the promise of an earlier run is open, and `busy` is true for as long.
 * The kit's buttons and `Switch` do this themselves; a handler needs it when something else can call it too.
 */
export function useInFlight<Args extends unknown[]>(action: (...args: Args) => unknown) {
  // Two presses can arrive before the next render, so the state alone would let the second one through.
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (...args: Args): Promise<void> => {
    if (running.current) return;
    const work = action(...args);
    if (!(work instanceof Promise)) return;
    running.current = true;
    setBusy(true);
    try {
      await work;
    } finally {
      running.current = false;
      setBusy(false);
    }
  };

  return [run, busy] as const;
}
