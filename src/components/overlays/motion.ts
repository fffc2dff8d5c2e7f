import { AccessibilityInfo, Animated, Easing, Platform } from "react-native";

let reduced = false;
const setReduced = (wanted: boolean) => {
  reduced = wanted;
};
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
AccessibilityInfo.addEventListener("reduceMotionChanged", setReduced);

/** The one movement of overlays and wheels: a quick start and a soft landing, or a jump for users who want no motion. */
export const glide = (value: Animated.Value, toValue: number, duration = 300) =>
  Animated.timing(value, {
    toValue,
    duration: reduced ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== "web",
  });

/** Follows a progress from 0 to 1 with a value from `from` to `to`. */
export const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
