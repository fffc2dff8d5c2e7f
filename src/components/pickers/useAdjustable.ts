import { useRef } from "react";
import type { AccessibilityActionEvent, View } from "react-native";
import { useDesktopSteps } from "./useDesktopSteps";

interface Adjustable {
  label: string;
  value: number;
  max: number;
  text?: string;
  onSteps: (steps: number) => void;
}

const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

/** The props that let keys, the mouse wheel and a screen reader step a control from 0 to `max`. */
export function useAdjustable({ label, value, max, text, onSteps }: Adjustable) {
  const ref = useRef<View>(null);
  useDesktopSteps(ref, onSteps);
  return {
    ref,
    role: "slider",
    accessible: true,
    tabIndex: 0,
    "aria-label": label,
    "aria-valuemin": 0,
    "aria-valuemax": max,
    "aria-valuenow": value,
    "aria-valuetext": text,
    accessibilityActions: ACTIONS,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onSteps(nativeEvent.actionName === "increment" ? 1 : -1),
  } as const;
}
