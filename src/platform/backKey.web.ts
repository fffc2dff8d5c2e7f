/** History entries kept in hand, so that several presses of the back button in a row all reach the app. */
const SPARE_ENTRIES = 10;

const spareLeft = (): number => window.history.state?.spare ?? 0;

/** Hands the browser's back button and Escape to `onBack`. When it answers false the button leaves the page. */
export function listenForBack(onBack: () => boolean): () => void {
  let spare = spareLeft();

  // Only on a click or key: the back button skips entries that a page added by itself, and would leave the app.
  const refill = () => {
    for (spare = spareLeft(); spare < SPARE_ENTRIES; spare++) window.history.pushState({ spare: spare + 1 }, "");
  };

  const onHistoryMove = () => {
    const wentBack = spareLeft() < spare;
    spare = spareLeft();
    if (wentBack && !onBack()) window.history.go(-spare - 1);
  };

  const onKey = (event: KeyboardEvent) => {
    if (event.key !== "Escape") refill();
    // Escape also ends a Chinese input, and that must not close the screen.
    else if (!event.isComposing && !event.repeat) onBack();
  };

  // Capturing, because text inputs stop their key events from bubbling.
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener("popstate", onHistoryMove, options);
  window.addEventListener("click", refill, options);
  window.addEventListener("keydown", onKey, options);
  return () => listening.abort();
}
