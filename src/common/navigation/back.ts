import { useEffect } from "react";
import { hostBack } from "../feedback";
import { useLatest } from "../useLatest";
import { currentRoute, editStack } from "./container";
import { pop } from "./stack";
import { useRouteKey } from "./useNav";

interface BackHandler {
  routeKey: string;
  run: () => unknown;
}

/** Newest first: the sheet that opened last closes first. */
let handlers: BackHandler[] = [];

/** Takes the back key while `when` holds and this screen is on top; a handler that returns `false` lets it through. */
export function useBack(onBack: () => unknown, when = true) {
  const routeKey = useRouteKey();
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!when) return;
    const handler = { routeKey, run: () => latest.current() };
    handlers = [handler, ...handlers];
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  }, [routeKey, when, latest]);
}

/** One press of "back": alert, busy indicator, the top screen's handlers, then the stack. False at the first screen. */
export function pressBack(): boolean {
  if (hostBack()) return true;
  const takenIn = (key?: string) => handlers.some(({ routeKey, run }) => routeKey === key && run() !== false);
  // What is rendered outside the navigator has no route key, and lies above every screen.
  return takenIn("") || takenIn(currentRoute()?.key) || editStack(pop());
}
