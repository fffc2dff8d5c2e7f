import { useEffect } from "react";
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
