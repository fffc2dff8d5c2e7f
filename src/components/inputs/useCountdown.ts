import { useEffect, useState } from "react";

/**
 * Counts down to 0 and rests one second there; `seconds` is undefined outside a count.
 * By the clock, since timers sleep while the user reads the message in another app.
 */
export function useCountdown() {
  const [count, setCount] = useState<{ end: number; seconds: number }>();
  const end = count?.end;

  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => {
      const left = Math.ceil((end - Date.now()) / 1000);
      setCount((now) => (now && left >= 0 ? { end: now.end, seconds: Math.max(0, left) } : undefined));
    }, 250);
    return () => clearInterval(timer);
  }, [end]);

  return {
    seconds: count?.seconds,
    /** A count that is running goes on. */
    start(seconds: number) {
      const fresh = { end: Date.now() + seconds * 1000, seconds };
      setCount((running) => running ?? fresh);
    },
    stop: () => setCount(undefined),
  };
}
