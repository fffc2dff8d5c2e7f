import { useEffect, useState } from "react";

/** A finger that slips off the curve and comes back must find the chart where it was. */
const LINGER = 1000;

/** Holds a page still while its charts are read, and for a second more. */
export function useScrollLock() {
  const [lock, setLock] = useState<"held" | "lingering">();
  useEffect(() => {
    if (lock !== "lingering") return;
    const timer = setTimeout(() => setLock(undefined), LINGER);
    return () => clearTimeout(timer);
  }, [lock]);
  return {
    scrollEnabled: lock === undefined,
    onScrollLock: (locked: boolean) => setLock((now) => (locked ? "held" : now && "lingering")),
  };
}
