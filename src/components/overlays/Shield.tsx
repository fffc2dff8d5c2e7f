import { StyleSheet, View } from "react-native";

/**
 * Swallows the second half of a double tap while an overlay comes or goes: it must not choose in the overlay that the
 * first half has opened, nor reach the screen under the one that it has closed.
 */
export const Shield = () => <View style={styles.shield} />;

const styles = StyleSheet.create({
  // A double click that ends here would else select all that is shown from then on.
  shield: { ...StyleSheet.absoluteFill, pointerEvents: "auto", userSelect: "none" },
});
