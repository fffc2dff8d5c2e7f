import { Platform } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

export const OS: "android" | "ios" = Platform.OS === "ios" ? "ios" : "android";

/** Android tells no insets before its window is laid out; the app then keeps clear of system bars of the usual size. */
const USUAL_BARS = { top: 32, bottom: 48 };

/** What the status bar, a notch and the home indicator cover. */
export const insets: { top: number; bottom: number } = initialWindowMetrics?.insets ?? USUAL_BARS;
