import type { View } from "react-native";

/** Takes a view out of reach of keys and screen readers. The returned function gives it back, with its focus. */
export function cover(view: View): () => void {
  const element = view as unknown as HTMLElement;
  const focused = element.querySelector<HTMLElement>(":focus:not(input, textarea)");
  element.inert = true;
  return () => {
    element.inert = false;
    // Not text inputs, which would bring up a phone's keyboard. A frame later, when the card shows again.
    requestAnimationFrame(() => focused?.focus({ preventScroll: true }));
  };
}
