import { useEffect, useEffectEvent, useRef } from "react";
import { watchSilence } from "@/platform/timeLimit";

/** Ends a wait for something that has no time limit of its own. Call what it returns at every sign of progress. */
export function useSilence(waiting: boolean, onSilence: () => void): () => void {
  const watch = useRef<ReturnType<typeof watchSilence>>(undefined);
  const giveUp = useEffectEvent(onSilence);
  useEffect(() => {
    if (!waiting) return;
    watch.current = watchSilence(() => giveUp());
    return watch.current.stop;
  }, [waiting]);
  return () => watch.current?.heard();
}
