import { useRef, useState } from "react";

/** Guards a write: `run` does nothing while an earlier run has not ended, and `busy` is true for as long. */
export function useInFlight<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  // Two presses can arrive before the next drawing, so the state alone would let the second one through.
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await action(...args);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };

  return [run, busy] as const;
}
