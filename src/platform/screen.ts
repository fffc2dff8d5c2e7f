import { Platform } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

export const OS: "android" | "ios" = Platform.OS === "ios" ? "ios" : "android";

/** What the status bar, a notch and the home indicator cover. */
export const insets = { top: initialWindowMetrics?.insets.top ?? 0, bottom: initialWindowMetrics?.insets.bottom ?? 0 };
