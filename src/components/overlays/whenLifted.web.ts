/** The click follows the finger's lifting with some delay. */
const CLICK_DELAY = 100;

const touching = new Set<number>();

function noteDown({ pointerId, isPrimary }: PointerEvent) {
  // The first finger of a touch: any other that is still noted here has lifted without an event.
  if (isPrimary) touching.clear();
  touching.add(pointerId);
}

const noteUp = ({ pointerId }: PointerEvent) => void setTimeout(() => touching.delete(pointerId), CLICK_DELAY);

// Not touch events: those of an element that has left the page meanwhile reach nobody. Node, where unit tests run, has
// no such listeners.
globalThis.addEventListener?.("pointerdown", noteDown, true);
globalThis.addEventListener?.("pointerup", noteUp, true);
globalThis.addEventListener?.("pointercancel", noteUp, true);

/**
 * Waits until the fingers that are down now have lifted: a browser clicks on what lies under a finger then, wherever it
 * came down. Those that come later are not waited for, or quick taps would never get through.
 */
export function whenLifted(run: () => void, fingers = [...touching]): void {
  if (!fingers.some((finger) => touching.has(finger))) run();
  else setTimeout(() => whenLifted(run, fingers), CLICK_DELAY);
}
