import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useInFlight } from "@/common/loading/useInFlight";
import { useLatest } from "@/common/useLatest";

/** How long a switch slides, in milliseconds. */
export const SLIDE = 300;

export interface SwitchState {
  /** The switch follows every change of it, without a report. */
  checked?: boolean;
  defaultChecked?: boolean;
  /** For a form, which is saved by its own button: called at once, so that no save can send what no longer shows. */
  onChange?: (checked: boolean) => void;
  /**
   * For what the switch itself sends. Called once when the slide after a tap has ended, or when the switch leaves the
   * screen before that; two quick taps call nothing. While a returned promise is open the switch is busy. It stays where
   * it was tapped unless the answer is `false`, as that of a refused `write` is.
   */
  onSwitch?: (checked: boolean) => unknown;
}

/** Where a switch stands, when its owner hears of it, and whether they are still saving it. */
export function useSwitchState({ checked, defaultChecked = false, onChange, onSwitch }: SwitchState, slide = SLIDE) {
  const settledAt = (on: boolean) => ({ given: checked, shown: on, reported: on });
  const [state, setState] = useState(settledAt(checked ?? defaultChecked));
  if (state.given !== checked) setState(settledAt(checked ?? state.shown));
  const { shown, reported } = state;
  const latest = useLatest({ checked, settledAt });

  const [tell, saving] = useInFlight(async (on: boolean) => {
    if ((await onSwitch?.(on)) === false) setState(latest.current.settledAt(latest.current.checked ?? !on));
  });

  // Not a state: when the report itself removes the switch, no new state arrives, and the report would be made twice.
  const owesReport = useRef(false);
  const report = useEffectEvent(() => {
    if (!owesReport.current) return;
    owesReport.current = false;
    setState(settledAt(shown));
    onChange?.(shown);
    if (onSwitch) void tell(shown);
  });
  const wait = onSwitch ? slide : 0;

  useEffect(() => {
    owesReport.current = shown !== reported;
    if (!owesReport.current) return;
    if (wait === 0) return report();
    const timer = setTimeout(() => report(), wait);
    return () => clearTimeout(timer);
  }, [shown, reported, wait]);
  useEffect(() => () => report(), []);

  const [taps, setTaps] = useState(0);
  const toggle = () => {
    setState((now) => ({ ...now, shown: !now.shown }));
    setTaps((count) => count + 1);
  };
  return { on: shown, saving, taps, toggle };
}
