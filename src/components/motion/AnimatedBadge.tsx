import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { rem } from "@/common/layout";
import { themed } from "@/common/theme";
import { useCycle } from "./useGlide";

const RUN = 1000;
const PERIOD = 4000;
/** Five even moments of the run, then the end of the pause. */
const inputRange = [...[0, 0.25, 0.5, 0.75, 1].map((share) => (share * RUN) / PERIOD), 1];

interface AnimatedBadgeProps {
  visible?: boolean;
  animation?: "flash" | "bounce";
  /** Places the dot, mostly at a corner. */
  style?: StyleProp<ViewStyle>;
}

/** A red dot that marks something new: it moves for one second in every four. */
export function AnimatedBadge({ visible = true, animation = "flash", style }: AnimatedBadgeProps) {
  const styles = useStyles();
  const cycle = useCycle(PERIOD, visible);
  if (!visible) return null;

  const through = (outputRange: number[]) => cycle.interpolate({ inputRange, outputRange });
  const motion =
    animation === "flash"
      ? { opacity: through([1, 0, 1, 0, 1, 1]) }
      : { transform: [{ translateY: through([0, -6, 0, -3, 0, 0]) }] };
  return <Animated.View role="img" aria-label="有新内容" style={[styles.dot, style, motion]} />;
}

const useStyles = themed((color) => ({
  dot: { width: rem(8), height: rem(8), borderRadius: rem(4), backgroundColor: color.badge, pointerEvents: "none" },
}));
