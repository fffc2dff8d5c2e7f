import { useLayoutEffect, useRef } from "react";

/** The value of the latest drawing, for listeners and timers that outlive the drawing that made them. */
export function useLatest<T>(value: T): { readonly current: T } {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
