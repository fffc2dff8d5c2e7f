import { useEffect, useEffectEvent, useState } from "react";
import { useLatest } from "@/common/useLatest";

/** Milliseconds from a tap to its report. */
export const SLIDE = 300;

export interface SwitchState {
  /** The switch follows every change of it, without a report. */
  checked?: boolean;
  defaultChecked?: boolean;
  /**
   * Called once when the slide after a tap has ended; two quick taps call nothing. The switch stays where it was
   * tapped. To put it back although `checked` never changed, return `false` or a promise of it.
   */
  onChange?: (checked: boolean) => unknown;
}

/** Where a switch stands, and when its owner hears of it. */
export function useSwitchState({ checked, defaultChecked = false, onChange }: SwitchState) {
  const settledAt = (on: boolean) => ({ given: checked, shown: on, reported: on });
  const [state, setState] = useState(settledAt(checked ?? defaultChecked));
  if (state.given !== checked) setState(settledAt(checked ?? state.shown));
  const { shown, reported } = state;
  const latest = useLatest({ checked, settledAt });

  const report = useEffectEvent(async () => {
    setState(settledAt(shown));
    if ((await onChange?.(shown)) !== false) return;
    setState(latest.current.settledAt(latest.current.checked ?? !shown));
  });

  useEffect(() => {
    if (shown === reported) return;
    const timer = setTimeout(() => report(), SLIDE);
    return () => clearTimeout(timer);
  }, [shown, reported]);

  return [shown, () => setState((now) => ({ ...now, shown: !now.shown }))] as const;
}
