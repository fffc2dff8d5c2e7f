const DOUBLE_TAP_GAP = 350;
/** A single tap is told after this long, and two double taps lie further apart than this. */
const REST = 500;

/** Tells single from double taps. */
export function countTaps(onSingle: () => void, onDouble: () => void) {
  let lastTap = Number.NEGATIVE_INFINITY;
  let lastDouble = Number.NEGATIVE_INFINITY;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(waiting);

  function tap() {
    const now = performance.now();
    cancel();
    if (now - lastTap <= DOUBLE_TAP_GAP && now - lastDouble > REST) {
      lastDouble = now;
      onDouble();
    } else {
      waiting = setTimeout(onSingle, REST);
    }
    lastTap = now;
  }

  return { tap, cancel };
}
