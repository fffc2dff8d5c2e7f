import type { View } from "react-native";

const FOCUSABLE = "input, textarea, button:not([disabled], [tabindex='-1']), [tabindex='0']";

/** A ref callback: moves the focus into the panel, lets Tab circle in it, and hands the focus back afterwards. */
export function holdFocus(view: View | null) {
  const panel = view as unknown as HTMLElement | null;
  if (!panel) return;
  const opener = document.activeElement;

  const circle = (event: KeyboardEvent) => {
    if (event.key !== "Tab" || event.defaultPrevented) return;
    const stops = [...panel.querySelectorAll<HTMLElement>(FOCUSABLE)];
    const [edge, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
    if (event.target !== edge && event.target !== panel) return;
    event.preventDefault();
    next?.focus();
  };

  panel.tabIndex = -1;
  panel.style.outline = "none";
  panel.addEventListener("keydown", circle);
  // The panel still stands below the window; scrolling to it would shift the whole app.
  if (!panel.contains(opener)) panel.focus({ preventScroll: true });

  return () => {
    panel.removeEventListener("keydown", circle);
    // Not to a text field: that would bring up the on-screen keyboard.
    if (opener instanceof HTMLElement && opener.role === "button") opener.focus({ preventScroll: true });
  };
}
