import type { View } from "react-native";

/** Says that a control ignores presses. As a prop, this would also disable the element and throw the focus off it. */
export function markResting(view: View | null, resting: boolean): void {
  const element = view as unknown as HTMLElement | null;
  if (resting) element?.setAttribute("aria-disabled", "true");
  else element?.removeAttribute("aria-disabled");
}
