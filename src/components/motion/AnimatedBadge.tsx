import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { radius, rem } from "@/common/layout";
import { themed } from "@/common/theme";
import { useCycle } from "./useGlide";

const MOMENTS = [0, 0.25, 0.5, 0.75, 1];

interface AnimatedBadgeProps {
  visible?: boolean;
  animation?: "flash" | "bounce";
  /** "reverse" plays each run from its end to its start. */
  direction?: "normal" | "reverse";
  /** In milliseconds: the wait before the first run, one run, and the pause after each. */
  delay?: number;
  duration?: number;
  iterationDelay?: number;
  /** Without end unless given. */
  iterationCount?: number;
  /** Places the dot, mostly at a corner. */
  style?: StyleProp<ViewStyle>;
}

/** A red dot that marks something new: unless told otherwise, it moves for one second in every four. */
export function AnimatedBadge({ visible = true, animation = "flash", style, ...timing }: AnimatedBadgeProps) {
  const { delay, duration = 1000, iterationDelay = 3000, iterationCount, direction } = timing;
  const period = duration + iterationDelay;
  const styles = useStyles();
  const cycle = useCycle(period, visible, { delay, iterations: iterationCount });
  if (!visible) return null;

  const inputRange = MOMENTS.map((share) => (share * duration) / period);
  const through = (values: number[]) =>
    cycle.interpolate({
      inputRange,
      outputRange: direction === "reverse" ? values.reverse() : values,
      extrapolate: "clamp",
    });
  const motion =
    animation === "flash"
      ? { opacity: through([1, 0, 1, 0, 1]) }
      : { transform: [{ translateY: through([0, -6, 0, -3, 0]) }] };
  return <Animated.View role="img" aria-label="有新内容" style={[styles.dot, style, motion]} />;
}

const useStyles = themed((color) => ({
  dot: {
    width: rem(8),
    height: rem(8),
    borderRadius: radius.full,
    backgroundColor: color.badge,
    pointerEvents: "none",
  },
}));
