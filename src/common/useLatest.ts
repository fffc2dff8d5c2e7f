import { useLayoutEffect, useRef } from "react";

/** The value of the latest render, for listeners and timers that outlive the render that made them. */
export function useLatest<T>(value: T): { readonly current: T } {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
