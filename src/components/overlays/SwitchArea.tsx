import { createContext, type ReactNode, use, useState } from "react";
import { useIsBusy } from "@/common/feedback";
import { radius } from "@/common/layout";
import { useIsFocused } from "@/common/navigation";
import { themed } from "@/common/theme";
import { useCovered } from "../layer/Layer";
import { type Places, samePlaces, surprises } from "./places";
import { Shield, useRaised } from "./Shield";

/** Impatient taps come half a second apart, and a finger on its way lands before its owner has seen the new picture. */
const SURPRISE_MS = 800;

/** Whoever aims at a switch that has just moved away gets no answer, and taps once or twice more. */
const MOVED_MS = 1500;

const NOTHING: Places = [];
const Surprising = createContext(false);

interface SwitchAreaProps {
  /** What a press would switch now: nothing while the switches are hidden, or chosen from. */
  places: Places;
  children: ReactNode;
}

/**
 * Goes around switches that start pumps or silence alarms. Whenever they appear or change places, each is shielded for a
 * moment: a press may still mean what lay there before. Nothing else is held up, neither scrolling nor other buttons.
 */
export function SwitchArea({ places, children }: SwitchAreaProps) {
  // Covered switches count as absent: when a dialog closes over them, the finger may still press its "确定" once more.
  const [onTop, covered] = [useIsFocused(), useCovered()];
  const reachable = onTop && !covered ? places : NOTHING;
  const [known, setKnown] = useState({ places: NOTHING, surprised: 0, pause: SURPRISE_MS });
  if (!samePlaces(known.places, reachable)) {
    const surprise = surprises(known.places, reachable) && {
      surprised: known.surprised + 1,
      pause: known.places.length === 0 ? SURPRISE_MS : MOVED_MS,
    };
    setKnown({ ...known, ...surprise, places: reachable });
  }
  // What the busy cover hides, nobody can see: the moment begins when it goes.
  const busy = useIsBusy();
  return <Surprising value={useRaised(known.surprised, known.pause, busy)}>{children}</Surprising>;
}

interface SwitchShieldProps {
  on: boolean | undefined;
  /** A command is under way, so that nobody knows yet where the switch will stand. */
  busy?: boolean;
}

/**
 * Stands after a switch of a `SwitchArea`, in a box on a card that both fill. It also goes up when the switch has come
 * to stand elsewhere: one more impatient tap would take back what the first has just done. Under it the switch is pale.
 */
export function SwitchShield({ on, busy }: SwitchShieldProps) {
  const styles = useStyles();
  const [known, setKnown] = useState({ on, changes: 0 });
  if (!busy && known.on !== on) setKnown({ on, changes: known.changes + 1 });
  const changed = useRaised(known.changes, SURPRISE_MS);
  return (use(Surprising) || changed) && <Shield style={styles.veil} />;
}

const useStyles = themed((color) => ({ veil: { borderRadius: radius.m, backgroundColor: color.card, opacity: 0.5 } }));
