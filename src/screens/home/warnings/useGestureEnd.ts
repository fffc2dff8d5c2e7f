import type { ViewProps } from "react-native";

/** Props for the view around a list that report each touch on it once. Android cancels a touch that begins to scroll. */
export const useGestureEnd = (onEnd: () => unknown): ViewProps => ({ onTouchEnd: onEnd, onTouchCancel: onEnd });
