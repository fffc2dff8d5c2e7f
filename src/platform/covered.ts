import type { View } from "react-native";

/** Phones hide a covered screen from screen readers by themselves. */
export function cover(_view: View): (() => void) | undefined {
  return undefined;
}
