import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { useLatest } from "@/common/useLatest";
import { GLIDE_MS, glide } from "../motion/useGlide";
import { reducedMotion } from "../motion/useReducedMotion";

/**
 * Moves `progress` to 1 while `visible` and back to 0 otherwise, and reports the end of each movement.
 * With `fullTime`, the jump that reduced motion makes of it ends as late as the movement would have.
 */
export function useReveal(visible: boolean, onEnd?: (visible: boolean) => void, { fullTime = false } = {}) {
  const [progress] = useState(() => new Animated.Value(0));
  const [present, setPresent] = useState(visible);
  const [settled, setSettled] = useState(false);
  const latest = useLatest(onEnd);
  if (visible && !present) setPresent(true);

  useEffect(() => {
    if (!present) return;
    // Not the animation's own `finished`: that is false also when its view was only detached, and nothing would close.
    let overtaken = false;
    const end = () => {
      if (overtaken) return;
      setPresent(visible);
      setSettled(visible);
      latest.current?.(visible);
    };
    const timer = fullTime && reducedMotion.get() ? setTimeout(end, GLIDE_MS) : undefined;
    glide(progress, visible ? 1 : 0).start(timer === undefined ? end : undefined);
    return () => {
      overtaken = true;
      clearTimeout(timer);
    };
  }, [visible, present, progress, latest, fullTime]);

  return { progress, present, settled };
}
