import type { View } from "react-native";

/** Keeps the keyboard's focus inside a panel. Phones need nothing but `aria-modal`. */
export const holdFocus: ((panel: View | null) => void) | undefined = undefined;
