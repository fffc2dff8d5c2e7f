import { useEffect, useEffectEvent } from "react";
import { risksSession, SocketServices } from "@/common";

const TICK = 3000;
const PERIOD = 60_000;

/**
 * Calls `refresh` once a minute. It asks the clock at short ticks, since a phone stops timers while it sleeps.
 * Woken without a line it must not sign anybody out, so while the tokens are due it waits for the socket to open.
 */
export function useAutoRefresh(refresh: () => unknown) {
  const onDue = useEffectEvent(refresh);
  useEffect(() => {
    let lastRefreshTime = Date.now();
    const tick = () => {
      const mustWait = risksSession() && SocketServices.isRescuing();
      // A clock that was set back must not stop it.
      if (!mustWait && Math.abs(Date.now() - lastRefreshTime) >= PERIOD) {
        lastRefreshTime = Date.now();
        onDue();
      }
      timer = setTimeout(tick, TICK);
    };
    let timer = setTimeout(tick, TICK);
    return () => clearTimeout(timer);
  }, []);
}
