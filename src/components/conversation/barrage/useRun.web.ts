import { useLayoutEffect, useRef } from "react";
import { useLatest } from "@/common/useLatest";

/** The props that move a view sideways at an even pace. The browser does it: `Animated` would render every frame. */
export function useRun(from: number, to: number, duration: number, onEnd: () => void): object {
  const ref = useRef<HTMLElement>(null);
  const latest = useLatest(onEnd);

  useLayoutEffect(() => {
    const transform = [from, to].map((x) => `translateX(${x}px)`);
    const run = ref.current?.animate({ transform }, { duration, fill: "forwards" });
    run?.addEventListener("finish", () => latest.current());
    return () => run?.cancel();
  }, [from, to, duration, latest]);

  return { ref };
}
