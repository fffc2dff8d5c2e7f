import { useEffect, useEffectEvent } from "react";
import { useAppEvent } from "../events";

/** In seconds after the failure. A longer loss ends the socket, which tells when the line is back. */
const NEXT_TRIES = [3, 10, 30];

/** While `isLost`, tries again now and then: a weak line loses scripts and pictures as it loses answers. */
export function useNextTries(isLost: boolean, tryAgain: () => unknown): void {
  const onTimer = useEffectEvent(tryAgain);
  useAppEvent("connectionRestored", () => isLost && tryAgain());
  useEffect(() => {
    if (!isLost) return;
    const timers = NEXT_TRIES.map((seconds) => setTimeout(() => onTimer(), seconds * 1000));
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, [isLost]);
}
