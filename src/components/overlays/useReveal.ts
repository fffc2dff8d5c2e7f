import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { useLatest } from "@/common/useLatest";
import { glide } from "../motion/useGlide";

/** Moves `progress` to 1 while `visible` and back to 0 otherwise, and reports the end of each movement. */
export function useReveal(visible: boolean, onEnd?: (visible: boolean) => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [present, setPresent] = useState(visible);
  const [settled, setSettled] = useState(false);
  const latest = useLatest(onEnd);
  if (visible && !present) setPresent(true);

  useEffect(() => {
    if (!present) return;
    // Not the animation's own `finished`: that is false also when its view was only detached, and nothing would close.
    let overtaken = false;
    glide(progress, visible ? 1 : 0).start(() => {
      if (overtaken) return;
      setPresent(visible);
      setSettled(visible);
      latest.current?.(visible);
    });
    return () => {
      overtaken = true;
    };
  }, [visible, present, progress, latest]);

  return { progress, present, settled };
}
