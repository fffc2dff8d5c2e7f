import type { Orientation } from "./orientation";

/** A wide window on a desk is no turned phone. */
export const TURNED_PHONE = "(orientation: landscape) and (pointer: coarse)";

/** A page may not turn the screen. It widens the frame that it shows the app in, by the styles of `page.web.ts`. */
export function lockOrientation(orientation: Orientation) {
  document.documentElement.dataset.orientation = orientation;
}

export const isLandscape = () => matchMedia(TURNED_PHONE).matches;

export function onTurn(listener: () => void): () => void {
  const query = matchMedia(TURNED_PHONE);
  query.addEventListener("change", listener);
  return () => query.removeEventListener("change", listener);
}
