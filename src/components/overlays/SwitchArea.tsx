import { createContext, type ReactNode, use, useState } from "react";
import { useIsFocused } from "@/common/navigation";
import { type Places, samePlaces, surprises } from "./places";
import { Shield, useRaised } from "./Shield";

/** Impatient taps come half a second apart, and a finger on its way lands before its owner has seen the new picture. */
const SURPRISE_MS = 800;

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
  const reachable = useIsFocused() ? places : NOTHING;
  const [known, setKnown] = useState({ places: NOTHING, surprised: 0 });
  if (!samePlaces(known.places, reachable)) {
    const surprised = known.surprised + Number(surprises(known.places, reachable));
    setKnown({ places: reachable, surprised });
  }
  return <Surprising value={useRaised(known.surprised, SURPRISE_MS)}>{children}</Surprising>;
}

/** Stands after a switch of a `SwitchArea`, in a box that both fill. */
export const SwitchShield = () => use(Surprising) && <Shield />;
