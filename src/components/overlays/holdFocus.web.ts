import type { View } from "react-native";

const FOCUSABLE = "input, textarea, button:not([disabled], [tabindex='-1']), [tabindex='0']";

/** Each open panel, and what had the focus before it. */
const openers = new Map<HTMLElement, Element | null>();

/** A ref callback: moves the focus into the panel, lets Tab circle in it, and hands the focus back afterwards. */
export function holdFocus(view: View | null): void {
  const panel = view as unknown as HTMLElement | null;
  // A view of the browser build drops the clean-up that a ref returns. It only passes null, just before it goes.
  if (!panel) queueMicrotask(releaseClosedPanels);
  else if (!openers.has(panel)) hold(panel);
}

function hold(panel: HTMLElement) {
  openers.set(panel, document.activeElement);
  panel.tabIndex = -1;
  panel.style.outline = "none";
  panel.addEventListener("keydown", (event) => circle(event, panel));
  // The panel still stands below the window; scrolling to it would shift the whole app.
  if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
}

function circle(event: KeyboardEvent, panel: HTMLElement) {
  if (event.key !== "Tab" || event.defaultPrevented) return;
  const stops = [...panel.querySelectorAll<HTMLElement>(FOCUSABLE)].filter((stop) => !stop.closest("[inert]"));
  const [edge, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (event.target !== edge && event.target !== panel) return;
  event.preventDefault();
  next?.focus();
}

function releaseClosedPanels() {
  for (const [panel, opener] of openers) {
    if (panel.isConnected) continue;
    openers.delete(panel);
    const focusIsLost = document.activeElement === document.body;
    // Not to a text field: that would bring up the on-screen keyboard.
    if (focusIsLost && opener instanceof HTMLElement && !opener.matches("input, textarea"))
      opener.focus({ preventScroll: true });
  }
}
