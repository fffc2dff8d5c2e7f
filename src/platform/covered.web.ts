import type { View } from "react-native";

const FRAMES_TO_REAPPEAR = 30;

/** An uncovered card is hidden for some more frames, and what is hidden takes no focus. */
function focusWhenShown(element: HTMLElement, framesLeft: number) {
  element.focus({ preventScroll: true });
  if (document.activeElement === element || framesLeft === 0) return;
  requestAnimationFrame(() => focusWhenShown(element, framesLeft - 1));
}

/** Takes a view out of reach of keys and screen readers. The returned function gives it back, with its focus. */
export function cover(view: View): () => void {
  const element = view as unknown as HTMLElement;
  // Not a text input, which would bring up a phone's keyboard.
  const focused = element.querySelector<HTMLElement>(":focus:not(input, textarea)");
  element.inert = true;
  return () => {
    element.inert = false;
    if (focused) focusWhenShown(focused, FRAMES_TO_REAPPEAR);
  };
}
