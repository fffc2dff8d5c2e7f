import { Platform, type ViewStyle } from "react-native";

/** Cuts off what overflows. A browser scrolls what is merely "hidden" to show a focused control, and stays there. */
export const CLIPPED = { overflow: Platform.OS === "web" ? "clip" : "hidden" } as ViewStyle;
