import { useEffect, useRef } from "react";

/** Tells work that outlasts a render whether its component is still there. */
export function useIsMounted() {
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return () => mounted.current;
}
