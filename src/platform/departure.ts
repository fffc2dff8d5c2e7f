import { isInForeground, onBackground } from "./appState";

/** Watches whether the app is put away, which may cut off its requests. The returned function ends that and tells. */
export function watchDeparture(): () => boolean {
  let hasLeft = !isInForeground();
  const stop = onBackground(() => {
    hasLeft = true;
  });
  return () => {
    stop();
    return hasLeft;
  };
}
