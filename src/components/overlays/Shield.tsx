import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { observable, useObservable } from "@/common/observable";
import { GLIDE_MS } from "../motion/useGlide";

/**
 * Swallows the second half of a double tap while an overlay comes or goes: it must not choose in the overlay that the
 * first half has opened, nor reach the screen under the one that it has closed. A phone would drop a collapsable one.
 */
export const Shield = () => <View testID="shield" collapsable={false} style={styles.shield} />;

const timesRaised = observable(0);

/** Shields the whole app for a moment: for a press that puts something else under the finger, such as a pump's switch. */
export const raiseShield = () => timesRaised.set(timesRaised.get() + 1);

/** Where `raiseShield` shows. */
export function AppShield() {
  const raised = useObservable(timesRaised);
  const [lowered, setLowered] = useState(raised);
  useEffect(() => {
    if (raised === lowered) return;
    const timer = setTimeout(() => setLowered(raised), GLIDE_MS);
    return () => clearTimeout(timer);
  }, [raised, lowered]);
  return raised !== lowered && <Shield />;
}

const styles = StyleSheet.create({
  // A double click that ends here would else select all that is shown from then on.
  shield: { ...StyleSheet.absoluteFill, pointerEvents: "auto", userSelect: "none" },
});
