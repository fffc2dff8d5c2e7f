import { Animated, StyleSheet } from "react-native";
import { radius } from "@/common/layout";
import { themed } from "@/common/theme";
import { useCycle } from "./useGlide";

/** Swells around a switch's track and fades, once. A new `key` plays it again. */
export function Halo() {
  const time = useCycle(1000, true, { iterations: 1 });
  const through = (...outputRange: number[]) => time.interpolate({ inputRange: [0, 0.2, 1], outputRange });
  const flash = { opacity: through(0, 1, 0), transform: [{ scale: through(1, 1.2, 1.2) }] };
  return <Animated.View style={[useStyles().halo, flash]} />;
}

const useStyles = themed((color) => ({
  halo: { ...StyleSheet.absoluteFill, borderRadius: radius.full, backgroundColor: color.fill, pointerEvents: "none" },
}));
