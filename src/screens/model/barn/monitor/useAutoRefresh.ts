import { useEffect, useEffectEvent } from "react";

const TICK = 3000;
const PERIOD = 60_000;

/** Calls `refresh` once a minute. It asks the clock at short ticks, since a phone stops timers while it sleeps. */
export function useAutoRefresh(refresh: () => unknown) {
  const onDue = useEffectEvent(refresh);
  useEffect(() => {
    let lastRefreshTime = Date.now();
    const tick = () => {
      // A clock that was set back must not stop it.
      if (Math.abs(Date.now() - lastRefreshTime) >= PERIOD) {
        lastRefreshTime = Date.now();
        onDue();
      }
      timer = setTimeout(tick, TICK);
    };
    let timer = setTimeout(tick, TICK);
    return () => clearTimeout(timer);
  }, []);
}
