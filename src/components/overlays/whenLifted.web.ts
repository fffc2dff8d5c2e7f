/** The click follows the finger's lifting with some delay. */
const CLICK_DELAY = 100;

const touching = new Set<number>();

function noteDown({ pointerId, isPrimary }: PointerEvent) {
  // The first finger of a touch: any other that is still noted here has lifted without an event.
  if (isPrimary) touching.clear();
  touching.add(pointerId);
}

const noteUp = ({ pointerId }: PointerEvent) => void setTimeout(() => touching.delete(pointerId), CLICK_DELAY);

// Not touch events: those of an element that has left the page meanwhile reach nobody.
window.addEventListener("pointerdown", noteDown, true);
window.addEventListener("pointerup", noteUp, true);
window.addEventListener("pointercancel", noteUp, true);

/** Waits until no finger is down: a browser clicks on what lies under a finger when it lifts, wherever it came down. */
export function whenLifted(run: () => void): void {
  if (touching.size === 0) run();
  else setTimeout(() => whenLifted(run), CLICK_DELAY);
}
