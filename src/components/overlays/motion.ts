import type { Animated } from "react-native";

/** Follows a progress from 0 to 1 with a value from `from` to `to`. */
export const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** How a centred dialog comes in: from below, and out of nothing. */
export const rising = (progress: Animated.Value) => ({
  opacity: progress,
  transform: [{ translateY: between(progress, 150, 0) }],
});

/** The style of a box that turns in about its horizontal axis. */
export const turningIn = (progress: Animated.Value) => ({
  transform: [{ rotateX: progress.interpolate({ inputRange: [0, 1], outputRange: ["-90deg", "0deg"] }) }],
});
