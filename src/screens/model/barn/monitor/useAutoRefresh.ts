import { useEffect, useEffectEvent } from "react";
import { renewTokens, risksSession } from "@/common";

const TICK = 3000;
const PERIOD = 60_000;

/** Also after the clock was set back, which must stop nothing. */
const isMinuteAgo = (time: number) => Math.abs(Date.now() - time) >= PERIOD;

/**
 * Calls `refresh` once a minute. It asks the clock at short ticks, since a phone stops timers while it sleeps.
 * Woken without a line it must not sign anybody out, so it waits for new tokens. The socket's login brings them; some
 * networks block the socket for hours, so they are also renewed from here.
 */
export function useAutoRefresh(refresh: () => unknown) {
  const onDue = useEffectEvent(refresh);
  useEffect(() => {
    let refreshedAt = Date.now();
    let renewedAt = 0;
    const tick = () => {
      timer = setTimeout(tick, TICK);
      if (!isMinuteAgo(refreshedAt)) return;
      if (!risksSession()) {
        refreshedAt = Date.now();
        onDue();
      } else if (isMinuteAgo(renewedAt)) {
        renewedAt = Date.now();
        void renewTokens("app");
      }
    };
    let timer = setTimeout(tick, TICK);
    return () => clearTimeout(timer);
  }, []);
}
