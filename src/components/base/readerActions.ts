import { createContext } from "react";
import type { AccessibilityProps } from "react-native";

/**
 * What a row offers besides a press. A phone's screen reader lists actions only for the element that it rests on,
 * so every `Press` inside the row takes them up.
 */
export const ReaderActions = createContext<Pick<AccessibilityProps, "accessibilityActions" | "onAccessibilityAction">>(
  {},
);
