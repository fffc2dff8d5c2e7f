import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from "react";
import type { View } from "react-native";
import { DOUBLE_TAP_MS } from "@/common/loading/usePressGuard";
import { markResting } from "./markResting";

interface RestingMarkProps {
  of: RefObject<View | null>;
  disabled: boolean;
  /** Called when a double tap would be over, if that is what the area rests for. */
  onRested?: () => void;
}

/**
 * Stands beside a press area for as long as that ignores presses, and says so: then a press can be waited for, by a
 * screen reader's user as by a test.
 */
export function RestingMark({ of, disabled, onRested }: RestingMarkProps) {
  // Also when only `disabled` changes, since the render writes the same attribute.
  useLayoutEffect(() => {
    markResting(of.current, true);
    return () => markResting(of.current, disabled);
  }, [of, disabled]);

  const isShort = onRested !== undefined;
  const end = useEffectEvent(() => onRested?.());
  useEffect(() => {
    if (!isShort) return;
    const timer = setTimeout(() => end(), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isShort]);
  return null;
}
