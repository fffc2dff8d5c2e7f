import { useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { observable, useObservable } from "@/common/observable";
import { GLIDE_MS } from "../motion/useGlide";
import { whenLifted } from "./whenLifted";

/**
 * Swallows the second half of a double tap while an overlay comes or goes: it must not choose in the overlay that the
 * first half has opened, nor reach the screen under the one that it has closed. A phone would drop a collapsable one.
 */
export const Shield = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View testID="shield" collapsable={false} style={[styles.shield, style]} />
);

const timesRaised = observable(0);

/** Shields the whole app for a moment: for a press that puts something else under the finger, such as the next row's button. */
export const raiseShield = () => timesRaised.set(timesRaised.get() + 1);

/** Where `raiseShield` shows. */
export const AppShield = () => useRaised(useObservable(timesRaised), GLIDE_MS) && <Shield />;

/** Whether a shield is up. Each change of `times` raises it for `duration`, counted while not `held`, and until no finger is down. */
export function useRaised(times: number, duration: number, held = false): boolean {
  const [lowered, setLowered] = useState(0);
  useEffect(() => {
    if (held || times === lowered) return;
    const timer = setTimeout(() => whenLifted(() => setLowered(times)), duration);
    return () => clearTimeout(timer);
  }, [times, lowered, duration, held]);
  return times !== lowered;
}

const styles = StyleSheet.create({
  // A double click that ends here would else select all that is shown from then on.
  shield: { ...StyleSheet.absoluteFill, pointerEvents: "auto", userSelect: "none" },
});
