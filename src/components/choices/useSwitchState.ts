import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useInFlight } from "@/common/loading/useInFlight";
import { useLatest } from "@/common/useLatest";

/** Milliseconds from a tap to its report. */
export const SLIDE = 300;

export interface SwitchState {
  /** The switch follows every change of it, without a report. */
  checked?: boolean;
  defaultChecked?: boolean;
  /**
   * Called once when the slide after a tap has ended, or when the switch leaves the screen before that; two quick taps
   * call nothing. While a returned promise is open the switch is busy. It stays where it was tapped unless the answer
   * is `false`, as that of a refused `write` is.
   */
  onChange?: (checked: boolean) => unknown;
}

/** Where a switch stands, when its owner hears of it, and whether he is still saving it. */
export function useSwitchState({ checked, defaultChecked = false, onChange }: SwitchState, slide = SLIDE) {
  const settledAt = (on: boolean) => ({ given: checked, shown: on, reported: on });
  const [state, setState] = useState(settledAt(checked ?? defaultChecked));
  if (state.given !== checked) setState(settledAt(checked ?? state.shown));
  const { shown, reported } = state;
  const latest = useLatest({ checked, settledAt });

  const [tell, saving] = useInFlight(async (on: boolean) => {
    if ((await onChange?.(on)) === false) setState(latest.current.settledAt(latest.current.checked ?? !on));
  });

  // Not the state: a report that removes the switch would find it unchanged, and be made again.
  const owesReport = useRef(false);
  const report = useEffectEvent(() => {
    if (!owesReport.current) return;
    owesReport.current = false;
    setState(settledAt(shown));
    void tell(shown);
  });

  useEffect(() => {
    owesReport.current = shown !== reported;
    if (!owesReport.current) return;
    const timer = setTimeout(() => report(), slide);
    return () => clearTimeout(timer);
  }, [shown, reported, slide]);
  useEffect(() => () => report(), []);

  const [taps, setTaps] = useState(0);
  const toggle = () => {
    setState((now) => ({ ...now, shown: !now.shown }));
    setTaps((count) => count + 1);
  };
  return { on: shown, saving, taps, toggle };
}
