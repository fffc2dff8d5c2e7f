import { useEffect, useState } from "react";
import { useLatest } from "../useLatest";
import { useRouteKey } from "./useNav";

const listeners = new Set<(routeKey: string) => void>();
let shownKey: string | undefined;

/** The navigator reports each card or tab that gets the focus. Overlays are not reported: they leave it in sight. */
export function reportShown(routeKey: string) {
  if (routeKey === shownKey) return;
  shownKey = routeKey;
  for (const listener of [...listeners]) listener(routeKey);
}

/** Runs when the user comes back to this screen or tab from another one, but not after an alert, sheet or picker. */
export function useReturn(onReturn: () => void) {
  const ownKey = useRouteKey();
  const latest = useLatest(onReturn);
  useEffect(() => {
    let away = false;
    const listener = (routeKey: string) => {
      const returned = away && routeKey === ownKey;
      away = routeKey !== ownKey;
      if (returned) latest.current();
    };
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [ownKey, latest]);
}

/** Whether another card or tab has taken this screen's place. An alert, sheet or picker leaves it in sight. */
export function useIsCovered(): boolean {
  const ownKey = useRouteKey();
  const [covered, setCovered] = useState(false);
  useEffect(() => {
    const listener = (routeKey: string) => setCovered(routeKey !== ownKey);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [ownKey]);
  return covered;
}
