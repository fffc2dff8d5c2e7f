import type { ViewProps } from "react-native";
import { onKeys } from "../../base/keys";

const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

/** The props of a slider that a screen reader and the left and right arrows move by steps, with more keys of its own. */
export const stepping = (step: (by: number) => void, keys: Record<string, () => void>): ViewProps => ({
  accessible: true,
  role: "slider",
  tabIndex: 0,
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === "increment" ? 1 : -1),
  ...onKeys({ ArrowLeft: () => step(-1), ArrowRight: () => step(1), ...keys }),
});
