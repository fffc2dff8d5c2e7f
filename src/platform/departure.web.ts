import { isInForeground } from "./appState";

/** A page that is left loses its requests before it is called hidden, and a link or a reload is told of by these. */
const SIGNS = ["beforeunload", "pagehide", "visibilitychange"];

export function watchDeparture(): () => boolean {
  let hasLeft = !isInForeground();
  const watch = new AbortController();
  for (const sign of SIGNS)
    globalThis.addEventListener?.(
      sign,
      () => {
        hasLeft = true;
      },
      { signal: watch.signal },
    );
  return () => {
    watch.abort();
    return hasLeft;
  };
}
