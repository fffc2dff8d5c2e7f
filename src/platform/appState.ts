import { AppState } from "react-native";

/** Whether the app is in front. A browser tab counts as the app. */
export const isInForeground = () => AppState.currentState === "active";

function onTransition(toForeground: boolean, listener: () => void): () => void {
  let previous = AppState.currentState;
  const subscription = AppState.addEventListener("change", (state) => {
    const wasAway = previous === "inactive" || previous === "background";
    const isAway = state === "inactive" || state === "background";
    previous = state;
    if (wasAway !== isAway && wasAway === toForeground) listener();
  });
  return () => subscription.remove();
}

/** Calls `listener` at each return to the foreground, until the returned function is called. */
export const onForeground = (listener: () => void) => onTransition(true, listener);

/** Calls `listener` each time the app leaves the foreground, until the returned function is called. */
export const onBackground = (listener: () => void) => onTransition(false, listener);
