import { useEffect, useState } from "react";
import { Animated, Easing } from "react-native";
import { useLatest } from "@/common/useLatest";

/** The props that move an `Animated.View` sideways at an even pace, without the script's help. */
export function useRun(from: number, to: number, duration: number, onEnd: () => void): object {
  const [translateX] = useState(() => new Animated.Value(from));
  const latest = useLatest(onEnd);

  useEffect(() => {
    const pace = { duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false };
    const run = Animated.timing(translateX, { toValue: to, ...pace });
    let wanted = true;
    // Also when the run was cut short, as under a covering screen: the view would else stand still for ever.
    run.start(() => wanted && latest.current());
    return () => {
      wanted = false;
      run.stop();
    };
  }, [translateX, to, duration, latest]);

  return { style: { transform: [{ translateX }] } };
}
