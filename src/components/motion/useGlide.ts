import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform } from "react-native";
import { reducedMotion, useReducedMotion } from "./useReducedMotion";

const DRIVER = { useNativeDriver: Platform.OS !== "web", isInteraction: false };

export const GLIDE_MS = 300;

/** The one movement of the app: a quick start and a soft landing, or a jump for users who want no motion. */
export const glide = (value: Animated.Value, toValue: number, duration = GLIDE_MS) =>
  Animated.timing(value, {
    ...DRIVER,
    toValue,
    duration: reducedMotion.get() ? 0 : duration,
    easing: Easing.out(Easing.cubic),
  });

/** A value that starts at its target and glides to every new one; it may drive opacities and transforms. */
export function useGlide(target: number, duration?: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  const heading = useRef(target);
  useEffect(() => {
    if (heading.current === target) return;
    heading.current = target;
    glide(value, target, duration).start();
  }, [value, target, duration]);
  return value;
}

/** A value that runs evenly from 0 to 1 in `period` ms, without end unless told; it rests at 0 under reduced motion. */
export function useCycle(period: number, running = true, { delay = 0, iterations = -1 } = {}): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  const reduced = useReducedMotion();
  useEffect(() => {
    if (!running || reduced) return;
    // Not `glide`: looped, its jump would repeat without end.
    const loop = Animated.loop(
      Animated.timing(value, { ...DRIVER, toValue: 1, duration: period, easing: Easing.linear }),
      { iterations },
    );
    const timer = setTimeout(() => loop.start(), delay);
    return () => {
      clearTimeout(timer);
      loop.stop();
      value.setValue(0);
    };
  }, [value, period, running, reduced, delay, iterations]);
  return value;
}
