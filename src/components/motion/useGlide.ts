import { useEffect, useState } from "react";
import { Animated, Easing, Platform } from "react-native";
import { useReducedMotion } from "./useReducedMotion";

const useNativeDriver = Platform.OS !== "web";

/** A timed move of a value that drives an opacity or a transform. */
export const glide = (value: Animated.Value, toValue: number, duration: number, easing = Easing.out(Easing.cubic)) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver, isInteraction: false });

/** A value that starts at its target and glides to every new one; under reduced motion it jumps. */
export function useGlide(target: number, duration = 300): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  const reduced = useReducedMotion();
  useEffect(() => {
    const move = glide(value, target, reduced ? 0 : duration);
    move.start();
    return () => move.stop();
  }, [value, target, duration, reduced]);
  return value;
}

/** A value that runs evenly from 0 to 1 in `period` ms, again and again; it rests at 0 under reduced motion. */
export function useCycle(period: number, running = true): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  const reduced = useReducedMotion();
  useEffect(() => {
    if (!running || reduced) return;
    const loop = Animated.loop(glide(value, 1, period, Easing.linear));
    loop.start();
    return () => {
      loop.stop();
      value.setValue(0);
    };
  }, [value, period, running, reduced]);
  return value;
}
