import type { View } from "react-native";

/** Phones leave it unmarked: their screen readers would say "disabled" after every press. */
export function markResting(_view: View | null, _resting: boolean): void {}
