import { Animated, View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { useCycle } from "@/components";

const PERIOD_MS = 1000;
/** When each bar begins to stretch, measured in the time that one takes to stretch and shrink. */
const STARTS = [0, 0.15, 0.3, 0.45, 0.6];
const WHOLE_WAVE = Math.max(...STARTS) + 1;

/** A wave that runs through five bars while something is being examined. */
export function WaveBars({ label }: { label: string }) {
  const styles = useStyles();
  const cycle = useCycle(PERIOD_MS);
  const stretchFrom = (start: number) =>
    cycle.interpolate({
      inputRange: [start, start + 0.5, start + 1].map((moment) => moment / WHOLE_WAVE),
      outputRange: [1, 2.5, 1],
      extrapolate: "clamp",
    });

  return (
    <View accessible role="progressbar" aria-label={label} style={styles.bars}>
      {STARTS.map((start) => (
        <Animated.View key={start} style={[styles.bar, { transform: [{ scaleY: stretchFrom(start) }] }]} />
      ))}
    </View>
  );
}

const useStyles = themed((color) => ({
  bars: { marginTop: rem(176), flexDirection: "row", justifyContent: "center", gap: space.xs },
  bar: { width: rem(3), height: rem(20), borderRadius: radius.xs, backgroundColor: color.themeColor },
}));
