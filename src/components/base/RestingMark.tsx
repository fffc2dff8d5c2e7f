import { type RefObject, useLayoutEffect } from "react";
import type { View } from "react-native";
import { markResting } from "./markResting";

interface RestingMarkProps {
  of: RefObject<View | null>;
  disabled: boolean;
}

/**
 * Stands beside a press area for as long as that ignores presses, and says so: then a press can be waited for, by a
 * screen reader's user as by a test.
 */
export function RestingMark({ of, disabled }: RestingMarkProps) {
  // Also when only `disabled` changes, since the render writes the same attribute.
  useLayoutEffect(() => {
    markResting(of.current, true);
    return () => markResting(of.current, disabled);
  }, [of, disabled]);
  return null;
}
